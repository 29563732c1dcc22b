/*
 * Checks that a unit start sequence shows its ribbon beside a spawned monkey and removes it again
 * while the sequence itself still exists.
 */
using System.Numerics;
using Client.Physicals.Characters;
using Client.Sequences.UnitStart;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Tutor;

public sealed class UnitStartSequenceTests : EndToEndTestBase
{
    [Fact]
    public void UnitStartSequenceShowsItsBannerDuringTheTutorsAnimation()
    {
        Tutor.EnterHub();
        var monkey = World.Spawn(new Monkey(Here), Child.Position + new Vector3(1.5f, 0, 1.7f));
        monkey.Rotate(180);
        var sequence = new UnitStartSequence(monkey);
        Find("PurpleRibbon");
        ShotAfter("unit", seconds: 1.2f);
        // Waits for the banner to go, so the next check shows that the sequence outlasts it.
        Until(static () => !Sees("PurpleRibbon"));
        Assert.False(sequence.IsDeleted);
    }
}
