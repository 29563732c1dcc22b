using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>The rules for the words that a game of a lesson gets.</summary>
/// <param name="Words">The number of words, unless the lesson plan states another one.</param>
/// <param name="MinWords">The number of words that the game needs at least.</param>
/// <param name="HasChoice">Whether the class has to find the picture of a word, so that the game must not get similar words.</param>
internal sealed record GameRules(int Words = 4, int MinWords = 3, bool HasChoice = true)
{
    public const string ShadowGame = "MatchUpShadows";
    public const string SoundSort = "SoundSort";
    public const string PhonicsRevision = "PhonicsRevision";
    public const string PhonicsCheck = "PhonicsCheck";
    public const string WordBuilding = "WordbuildingCheck";
    public const string Counting = "LetsCount";
    public const string CountingAnimals = "CountingSheep";

    private static readonly GameRules Default = new();

    /// <summary>The rules of the games that differ from <see cref="Default"/>.</summary>
    private static readonly Dictionary<string, GameRules> ByGame = new()
    {
        ["BalloonPop"] = new(HasChoice: false),
        ["SameOrDifferent"] = new(HasChoice: false),
        ["MiniMemory"] = new(Words: 6, MinWords: 4),
        ["MatchMasterWords"] = new(Words: 5, MinWords: 4),
        [ShadowGame] = new(MinWords: 4),
        ["MatchUpSlices"] = new(MinWords: 4),
        ["FinishThePattern"] = new(MinWords: 4),
        ["MemoryMatch"] = new(MinWords: 4),
        [PhonicsRevision] = new(MinWords: 4),
    };

    public static GameRules Of(Activity activity) => ByGame.GetValueOrDefault(activity.Game, Default);

    /// <summary>Reports rules for games that do not exist. Without this check, a renamed game would silently get the default rules.</summary>
    public static void Check(ContentContext context, CurriculumTable table)
    {
        var named = ByGame.Keys.Union([SoundSort, PhonicsCheck, WordBuilding, Counting, CountingAnimals]);
        foreach (var unknown in named.Except(table.ActivityKinds.Select(static kind => kind.CodeSafeName ?? "")))
            context.Problem(CurriculumStep.Table, 0, unknown, "the lessons have rules for this game, but there is none of that name");
    }
}
