/*
 * Runs the "words" command in one of two modes. Without the pictures option, it groups the
 * playable words by level, counts for each game the words that its predicate accepts, and compares
 * the counts with the game's minimum. With the option, it builds the content view up to the
 * collages and writes PNG sheets, either one for the words named or one for each level. Run picks
 * the mode and passes on its exit code: 0 for success, 1 for a count below a minimum or an unknown
 * picture.
 */
using System;
using System.IO;
using System.Linq;
using Client.Activities.Firework;
using Client.Activities.Fishing;
using Client.Activities.Monster;
using Client.Activities.MushroomCollector;
using Client.Activities.RobotTalk;
using Velmont.Curriculum.Data;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Prints how many words each level has for the games of the world, or paints the pictures of the words.</summary>
public sealed class WordsCommand : ToolCommand
{
    /// <summary>The minimum number of words for each game of the world, and the words that it can use.</summary>
    private static readonly (string Name, int MinWords, Func<WordRow, bool> CanUse)[] Games =
    [
        ("mushrooms", MushroomActivityConfiguration.FewestWords, static _ => true),
        ("fishing", FishingActivitySettings.TotalPelicanForMatchingGame, WordCheck.SuitsFishing),
        ("monsters", MonsterActivitySettings.MaximumRound, static _ => true),
        ("art class", WordCheck.MinWordsForArtClass, WordCheck.SuitsArtClass),
        ("robot talk", RobotTalkActivityConfiguration.FewestWords, static word => word.Kind != PartOfSpeech.Number),
        ("fireworks", FireworkActivitySettings.MaximumRound, static word => word.Kind != PartOfSpeech.Number),
    ];

    private const string Pictures = "--pictures";
    private const string PictureFolder = "build/words";
    private const string ChosenSheet = "Chosen";

    public override string Name => "words";

    public override string Summary =>
        $"[{Pictures} [WORD...]]: prints how many words each level has for the games of the world, "
        + $"or paints the pictures of all or some words, without any text, into {PictureFolder}";

    public override int Run(string[] arguments)
    {
        if (!arguments.Contains(Pictures))
            return CountWords();
        // The option may stand anywhere among the arguments; whatever remains is taken as a word,
        // and nothing left means all words.
        var chosen = arguments.Where(static argument => argument != Pictures).ToArray();
        return PaintPictures(chosen);
    }

    /// <param name="chosen">The names of the only pictures to paint; empty for those of all words.</param>
    private static int PaintPictures(string[] chosen)
    {
        var steps = ContentSteps.WithoutSpeech();
        var view = ContentBuild.View(ContentCommand.Options(steps), ContentStage.Collages, report: static problem => Console.Error.WriteLine(problem));
        var context = new ContentContext(view, "", []);
        // Checked before the folder is created, so that one misspelt word stops the run with
        // nothing written.
        var missing = chosen.Where(word => LessonPictureStep.PictureOf(context, word) == null).ToArray();
        if (missing.Length > 0)
        {
            Console.Error.WriteLine($"There is no picture of {string.Join(", ", missing)}.");
            return 1;
        }

        Directory.CreateDirectory(PictureFolder);
        if (chosen.Length > 0)
        {
            File.WriteAllBytes($"{PictureFolder}/{ChosenSheet}.png", WordSheet.PaintLarge(context, chosen));
            Console.WriteLine($"The pictures are in {PictureFolder}/{ChosenSheet}.png.");
            return 0;
        }

        foreach (var level in WordCatalog.Read(context).GroupBy(static word => word.Level))
        {
            var sheet = WordSheet.Paint(context, [.. level.Select(static word => word.Word)]);
            // Words without a level have an empty key, which would give a file called just ".png".
            File.WriteAllBytes($"{PictureFolder}/{(level.Key.Length == 0 ? "Lessons" : level.Key)}.png", sheet);
        }

        Console.WriteLine($"A sheet of each level is in {PictureFolder}.");
        return 0;
    }

    private static int CountWords()
    {
        var isEnough = true;
        // Reasons go to the error stream, which keeps the table on standard output free of them.
        var playable = WordCheck.Playable(ContentContext.OfProject, static (word, reason) => Console.Error.WriteLine($"{word.Word}: {reason}"));
        Console.WriteLine("level  words  core  " + string.Join("  ", Games.Select(TitleOf)));
        foreach (var level in playable.GroupBy(static word => word.Level))
        {
            // The counts keep the order of Games, which both Zip calls below rely on. A word
            // counts for each game that can use it.
            var counts = Games.Select(game => level.Count(game.CanUse)).ToArray();
            // One low count makes the result false for good, but the remaining levels are still
            // printed.
            isEnough &= counts.Zip(Games).All(static pair => pair.First >= pair.Second.MinWords);
            // Pads each count to its column's title: under "fishing (at least 6)", 20 characters
            // long, "12" gets 18 spaces.
            var cells = counts.Zip(Games, static (count, game) => $"{count}".PadRight(TitleOf(game).Length));
            // The widths 5, 5 and 4 are those of "level", "words" and "core" in the heading, so
            // change them together.
            Console.WriteLine($"{level.Key,-5}  {level.Count(),-5}  {level.Count(static word => word.IsCore),-4}  {string.Join("  ", cells)}".TrimEnd());
        }

        var kinds = playable.GroupBy(static word => word.Kind).Select(static kind => $"{kind.Count()} {kind.Key}");
        Console.WriteLine($"{playable.Count} words: {string.Join(", ", kinds)}");
        return isEnough ? 0 : 1;
    }

    /// <summary>
    /// Serves as both heading and measure of the column width.
    /// </summary>
    private static string TitleOf((string Name, int MinWords, Func<WordRow, bool> CanUse) game) => $"{game.Name} (at least {game.MinWords})";
}
