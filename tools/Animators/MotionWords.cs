using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;
using WrenfoldTools.Content.Recipes;

namespace WrenfoldTools.Animators;

/// <summary>Chooses the motion for a state by the words in its name.</summary>
/// <remarks>For "Idle_Sitting_2" the entry "Sitting" is a better match than "Idle", and "Sitting 2" is the best.</remarks>
public sealed class MotionWords
{
    private const int WordScore = 100;
    private const int WeakWordScore = 60;
    private const int NumberScore = 30;

    /// <summary>Words that say when a state is played rather than what happens in it.</summary>
    private static readonly HashSet<string> WeakWords = ["idle", "loop", "enter", "exit", "start", "end", "main", "hello"];

    private readonly List<(string[] Words, string Name, JObject Motion)> _entries = [];

    /// <param name="layers">The sources of the entries. An entry hides those of the same name in later layers.</param>
    public MotionWords(IEnumerable<JObject> layers)
    {
        foreach (var source in layers.SelectMany(static layer => layer.Properties()))
        {
            if (!_entries.Exists(entry => entry.Name == source.Name))
                _entries.Add((Split(source.Name), source.Name, (JObject)source.Value));
        }
    }

    /// <summary>Splits a name into lower-case words: "Artclass_Wow1Prancing" gives "artclass", "wow", "1" and "prancing".</summary>
    public static string[] Split(string name) => [.. Names.Words(name)];

    /// <summary>The entry that matches the name of a state best, or null if none does.</summary>
    public (string Name, JObject Motion)? Find(string state)
    {
        var words = Split(state);
        var best = (Score: 0, Name: "", Motion: (JObject?)null);
        foreach (var (entryWords, name, motion) in _entries)
        {
            var score = Score(entryWords, words);
            if (score > best.Score)
                best = (score, name, motion);
        }

        return best.Motion == null ? null : (best.Name, WithInherited(best.Name));
    }

    /// <summary>Adds the members that a motion inherits from the entry named by "like".</summary>
    private JObject WithInherited(string entry)
    {
        var merged = new JObject();
        foreach (var (_, motion) in Inheritance.Chain(entry, SourceOf).Reverse())
        {
            foreach (var (name, value) in motion)
                merged[name] = value;
        }

        merged.Remove("like");
        return merged;

        JObject SourceOf(string name) => _entries.Find(known => known.Name == name).Motion ?? throw new FormatException($"there is no word \"{name}\"");
    }

    /// <summary>Rates how well an entry matches a name; 0 if the name does not have all its words in the same order.</summary>
    /// <remarks>Later words count a little more, since names begin with the place and end with the action.</remarks>
    private static int Score(string[] entryWords, string[] nameWords)
    {
        var index = -1;
        var score = 0;
        foreach (var word in entryWords)
        {
            index = Array.IndexOf(nameWords, word, index + 1);
            if (index < 0)
                return 0;
            score += ScoreOf(word) + index;
        }

        return score;
    }

    private static int ScoreOf(string word)
    {
        if (char.IsDigit(word[0]))
            return NumberScore;
        return WeakWords.Contains(word) ? WeakWordScore : WordScore;
    }
}
