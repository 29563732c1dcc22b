using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Sound;

/// <summary>The sound of every event that nobody wrote by hand: the first row of rules.txt that shares a word with a name.</summary>
public sealed class SoundRuleCatalog
{
    public const string RulesFile = "sounds/rules.txt";

    private readonly List<(string Sound, HashSet<string> Words)> _rows = [];

    public SoundRuleCatalog(SoundSources sources)
    {
        foreach (var line in sources.Need(RulesFile).Split('\n'))
        {
            var words = line.Split('#')[0].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (words.Length > 1)
                _rows.Add((words[0].Replace('~', ' '), [.. words.Skip(1)]));
        }
    }

    /// <summary>The sound for the first of these names that any row knows.</summary>
    public string? Find(params IEnumerable<string> names)
    {
        foreach (var name in names)
        {
            var words = NameWords.Of(name);
            foreach (var (sound, known) in _rows)
            {
                if (words.Exists(known.Contains))
                    return sound;
            }
        }

        return null;
    }
}
