using Tech.General;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Lessons;

/// <summary>Has the words and sentences of the lessons spoken.</summary>
internal sealed class VoiceBuilder(ContentContext context)
{
    private const string Folder = "Activities/VoiceOver/";

    private readonly ClipRecorder _recorder = new(SoundSources.Of(context));

    /// <summary>Has somebody say something in one kind of English.</summary>
    /// <param name="voice">The enumeration of the voice's recordings.</param>
    /// <param name="name">What the recording is called in all kinds of English.</param>
    /// <param name="lexicon">How a word in it is pronounced, if the speech program would say it otherwise.</param>
    /// <returns>The path by which the program asks for it.</returns>
    public string Say(string voice, string name, string text, string culture, string? lexicon)
    {
        name = AssetHelper.SanitizeMemberName(name);
        _recorder.Add($"{Folder}{voice}/Localised/{culture}/{name}", voice.ToLowerInvariant(), text, lexicon);
        return $"{Folder}{voice}/{name}.wav";
    }

    /// <summary>A single sound, which is the same in all kinds of English.</summary>
    public string Sound(string speech)
    {
        var path = $"{Folder}Phonemes/{speech.Replace(' ', '-')}";
        _recorder.Add(path, "narrator", $"/{speech}/");
        return path + ".wav";
    }

    public void Record() => _recorder.Record(context);
}
