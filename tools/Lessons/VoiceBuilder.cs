using System.Linq;
using Tech.General;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Lessons;

/// <summary>Has the words and sentences of the lessons spoken.</summary>
internal sealed class VoiceBuilder(ContentContext context)
{
    private const string Folder = "Activities/VoiceOver/";

    private readonly SpeechClipBuilder _recorder = new(SoundSources.Of(context));

    /// <summary>The asset of a recording in one kind of English.</summary>
    public static string PathOf(string voice, string culture, string name) =>
        $"{Folder}{voice}/Localised/{culture}/{AssetHelper.SanitizeMemberName(name)}";

    /// <summary>Has somebody say something in one kind of English.</summary>
    /// <param name="voice">The enumeration of the voice's recordings.</param>
    /// <param name="name">What the recording is called in all kinds of English.</param>
    /// <param name="lexicon">How a word in it is pronounced, if the speech program would say it otherwise.</param>
    /// <returns>The path by which the program asks for it.</returns>
    public string Say(string voice, string name, string text, string culture, string? lexicon)
    {
        _recorder.Add(PathOf(voice, culture, name), voice.ToLowerInvariant(), text, lexicon);
        return $"{Folder}{voice}/{AssetHelper.SanitizeMemberName(name)}.wav";
    }

    /// <summary>Has a single sound spoken, once if it is the same in both kinds of English.</summary>
    public string Sound(SpellingRule rule)
    {
        var spoken = Cultures.All.Select(culture => rule.Speech[culture]).Distinct().ToArray();
        var name = string.Join("-or-", spoken).Replace(' ', '-');
        if (spoken.Length == 1)
            _recorder.Add($"{Folder}Phonemes/{name}", "narrator", $"/{spoken[0]}/");
        else
        {
            foreach (var culture in Cultures.All)
                _recorder.Add($"{Folder}Phonemes/Localised/{culture}/{name}", "narrator", $"/{rule.Speech[culture]}/");
        }

        return $"{Folder}Phonemes/{name}.wav";
    }

    public void Record() => _recorder.Record(context);
}
