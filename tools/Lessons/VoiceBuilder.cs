using System.Linq;
using Tech.General;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Lessons;

/// <summary>Records the words, sentences and sounds of the lessons.</summary>
internal sealed class VoiceBuilder(ContentContext context)
{
    private readonly SpeechClipBuilder _clips = new(SoundSources.Of(context));

    /// <summary>The path in the pack of a recording in one teaching culture.</summary>
    public static string PathOf(string voice, string culture, string name) =>
        $"{SpeechClipStep.VoiceFolder}{voice}/Localised/{culture}/{AssetHelper.SanitizeMemberName(name)}";

    /// <summary>Adds a recording of a text in one teaching culture, which <see cref="Record"/> builds.</summary>
    /// <param name="voice">The name of the voice's folder.</param>
    /// <param name="name">The name of the recording, which all teaching cultures share.</param>
    /// <returns>The path by which the program finds the recording in all teaching cultures.</returns>
    public string Say(string voice, string name, string text, string culture)
    {
        _clips.Add(PathOf(voice, culture, name), new Utterance(voice.ToLowerInvariant(), text, culture));
        return $"{SpeechClipStep.VoiceFolder}{voice}/{AssetHelper.SanitizeMemberName(name)}.wav";
    }

    /// <summary>Adds the recordings of a single sound: one if it is the same in both teaching cultures, or else one for each of them.</summary>
    public string Sound(SpellingRule rule)
    {
        var spoken = Cultures.All.Select(culture => rule.Speech[culture]).Distinct().ToArray();
        var name = string.Join("-or-", spoken).Replace(' ', '-');
        if (spoken.Length == 1)
        {
            _clips.Add($"{SpeechClipStep.VoiceFolder}Phonemes/{name}", new Utterance("narrator", $"/{spoken[0]}/"));
        }
        else
        {
            foreach (var culture in Cultures.All)
                _clips.Add($"{SpeechClipStep.VoiceFolder}Phonemes/Localised/{culture}/{name}", new Utterance("narrator", $"/{rule.Speech[culture]}/"));
        }

        return $"{SpeechClipStep.VoiceFolder}Phonemes/{name}.wav";
    }

    /// <summary>Builds all recordings that were added: see <see cref="SpeechClipBuilder.Build"/>.</summary>
    public void Record() => _clips.Build(context);
}
