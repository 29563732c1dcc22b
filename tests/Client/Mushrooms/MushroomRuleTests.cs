/*
 * Checks two rules of the mushroom game by calling their static methods directly, without playing:
 * the mix of special mushrooms and the sounds for scores.
 */
using System.Linq;
using Client.Activities.MushroomCollector;
using Tests.Support;
using Xunit;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Tests.Mushrooms;

public sealed class MushroomRuleTests : FlowTestBase
{
    /// <summary>
    /// The numbers count each kind in the order of SpecialMushroomTypes. After two games, "1 2 5 0"
    /// means one of the first kind, two of the second and five of the third.
    /// </summary>
    [Theory]
    [InlineData(0, "6 0 0 0")]
    [InlineData(1, "2 5 0 0")]
    [InlineData(2, "1 2 5 0")]
    [InlineData(3, "1 1 1 5")]
    [InlineData(4, "0 0 0 0")]
    public void EachOfTheFirstMushroomGamesAddsOneKindOfSpecialMushroom(int gamesPlayed, string counts)
    {
        GardenBed.SetupSpecialMushroomChances(gamesPlayed, MushroomActivity.RoundCount);
        Assert.Equal(counts, string.Join(' ', GardenBed.SpecialMushroomTypes.Select(static kind => GardenBed.SpecialMushrooms.Count(other => other == kind))));
    }

    /// <summary>
    /// 11 is no multiple of ten, and 260 is one without a sound, so both give null.
    /// </summary>
    [Theory]
    [InlineData(11, null)]
    [InlineData(60, Sounds.Mushroom_Feedback1)]
    [InlineData(240, Sounds.Mushroom_Feedback4)]
    [InlineData(150, Sounds.Mushroom_Feedback50)]
    [InlineData(260, null)]
    [InlineData(300, Sounds.Mushroom_Feedback100)]
    public void MushroomScoresHaveFeedbackSoundsOnlyAtSomeMultiplesOfTen(int points, Sounds? sound) => Assert.Equal(sound, StudentScoreHud.FeedbackFor(points));
}
