using System;
using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>The rules of <c>sounds/rules.txt</c>, which choose effects for events without a hand-written definition.</summary>
public sealed class SoundRuleCatalog
{
    public const string RulesFile = "sounds/rules.txt";

    private readonly List<(string Effect, HashSet<string> Words)> _rules = [];

    public SoundRuleCatalog(SoundSources sources)
    {
        foreach (var (index, line) in sources.ReadRequired(RulesFile).Split('\n').Index())
        {
            var words = line.Split('#')[0].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 1)
                throw new ContentException("a rule has an effect and at least one word", RulesFile, index + 1);
            if (words.Length > 1)
                _rules.Add((words[0].Replace('~', ' '), [.. words.Skip(1)]));
        }
    }

    /// <summary>Returns the effect of the first rule that has a word in common with a name. Later names count only if no rule fits the earlier ones.</summary>
    public string? FindEffect(params IEnumerable<string> names)
    {
        foreach (var name in names)
        {
            var words = NameWords.Of(name);
            foreach (var (effect, ruleWords) in _rules)
            {
                if (words.Any(ruleWords.Contains))
                    return effect;
            }
        }

        return null;
    }
}
