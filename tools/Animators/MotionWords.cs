using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>What the words in the name of a state mean for a figure or a thing.</summary>
/// <remarks>"Idle_Sitting_2" is told by "Sitting" better than by "Idle", and by "Sitting 2" best of all.</remarks>
public sealed partial class MotionWords
{
    /// <summary>Words that tell a moment rather than a deed.</summary>
    private static readonly HashSet<string> Faint = ["idle", "loop", "enter", "exit", "start", "end", "main", "hello"];

    private readonly List<(string[] Words, string Name, JObject Motion)> _entries = [];

    /// <param name="layers">From the nearest to the farthest; a nearer entry hides a farther one of the same name.</param>
    public MotionWords(IEnumerable<JObject> layers)
    {
        foreach (var (name, motion) in layers.SelectMany(static layer => layer.Properties()).Select(static entry => (entry.Name, (JObject)entry.Value)))
        {
            if (!_entries.Exists(entry => entry.Name == name))
                _entries.Add((Split(name), name, motion));
        }
    }

    /// <summary>The words of a name: "Artclass_Wow1Prancing" has Artclass, Wow, 1 and Prancing.</summary>
    public static string[] Split(string name) => [.. WordPattern().Matches(name).Select(static word => word.Value.ToLowerInvariant())];

    /// <summary>The entry that says most about a name, or null.</summary>
    public (string Name, JObject Motion)? Find(string state)
    {
        var words = Split(state);
        var best = (Score: 0, Name: "", Motion: (JObject?)null);
        foreach (var (asked, name, motion) in _entries)
        {
            var score = Score(asked, words);
            if (score > best.Score)
                best = (score, name, motion);
        }

        return best.Motion == null ? null : (best.Name, Whole(best.Motion));
    }

    /// <summary>An entry that is like another one takes over whatever it doesn't state itself.</summary>
    private JObject Whole(JObject motion)
    {
        if ((string?)motion["like"] is not { } like)
            return motion;
        var whole = (JObject)Whole(_entries.Find(entry => entry.Name == like).Motion ?? throw new FormatException($"there is no word \"{like}\"")).DeepClone();
        foreach (var (name, value) in motion)
            whole[name] = value;
        whole.Remove("like");
        return whole;
    }

    // More words say more, faint ones and numbers less; among equals the later ones, since names go from the place to the deed.
    private static int Score(string[] asked, string[] words)
    {
        var at = -1;
        var score = 0;
        foreach (var word in asked)
        {
            at = Array.IndexOf(words, word, at + 1);
            if (at < 0)
                return 0;
            score += (char.IsDigit(word[0]) ? 30 : Faint.Contains(word) ? 60 : 100) + at;
        }

        return score;
    }

    [GeneratedRegex("[A-Z]+(?![a-z])|[A-Z]?[a-z]+|[0-9]+")]
    private static partial Regex WordPattern();
}
