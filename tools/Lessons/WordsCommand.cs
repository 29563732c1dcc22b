using System;
using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Shows whether the games of the world find enough words in each level.</summary>
public sealed class WordsCommand : ToolCommand
{
    /// <summary>What each game asks for when somebody starts it in the world.</summary>
    private static readonly (string Name, int Least, bool TakesNumbers)[] Games =
    [
        ("mushrooms", 7, true), ("fishing", 6, true), ("monsters", 5, true), ("art class", 6, false), ("robot talk", 6, false), ("fireworks", 4, false),
    ];

    public override string Name => "words";

    public override string Summary => "prints how many words of each level the games of the world can play with";

    public override int Run(string[] arguments)
    {
        var context = new ContentContext(new ContentView(new SourceTree("content", "build/content/files")), "words", [WordCatalog.File]);
        var isEnough = true;
        var playable = WordCheck.Playable(context, static (word, reason) => Console.Error.WriteLine($"{word.Word}: {reason}"));
        Console.WriteLine("level  " + string.Join("  ", Games.Select(static game => $"{game.Name} (at least {game.Least})")));
        foreach (var level in playable.Where(static word => word.Level.Length > 0).GroupBy(static word => word.Level))
            Console.WriteLine($"{level.Key,-7}"
                + string.Join(
                    "  ", Games.Select(game => $"{Count(level, game, ref isEnough)}".PadRight($"{game.Name} (at least {game.Least})".Length))).TrimEnd());
        return isEnough ? 0 : 1;
    }

    private static int Count(IEnumerable<WordRow> level, (string Name, int Least, bool TakesNumbers) game, ref bool isEnough)
    {
        var count = level.Count(word => game.TakesNumbers || word.Kind != PartOfSpeech.Number);
        isEnough &= count >= game.Least;
        return count;
    }
}
