using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Finds and reads people's own recordings at the paths of clips, which take precedence over those of <see cref="RecordingStore"/>.</summary>
internal static class VoiceRecording
{
    /// <summary>The amplitude that counts as silence, relative to the peak. It is above the noise of a quiet room.</summary>
    private const float RelativeSilence = 0.02f;

    private static readonly string[] Endings = [".wav", ".flac", ".ogg"];

    /// <summary>Returns the recording of each clip that has one, by the clip's path.</summary>
    /// <remarks>A recording lies at the clip's path below <c>content/assets</c>. The case of its name does not matter.</remarks>
    public static Dictionary<string, string> Find(ContentContext context, IReadOnlyCollection<string> clips)
    {
        var folders = clips.Select(static clip => AssetFiles.Folder + clip[..clip.LastIndexOf('/')]).Distinct();
        var files = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (var file in folders.SelectMany(context.List).Where(static file => Endings.Contains(Path.GetExtension(file), StringComparer.OrdinalIgnoreCase)))
        {
            if (!files.TryAdd(Path.ChangeExtension(file[AssetFiles.Folder.Length..], null), file))
                context.Problem(file, 0, "", "there is another recording of this clip");
        }

        return clips.Where(files.ContainsKey).ToDictionary(static clip => clip, clip => files[clip]);
    }

    /// <summary>Reads a recording as a mono clip, and shortens the silence at its ends to a fixed length.</summary>
    public static AudioClip Read(ContentContext context, string file)
    {
        var bytes = context.Read(file);
        try
        {
            if (file.EndsWith(".flac", StringComparison.OrdinalIgnoreCase))
                bytes = ExternalProgram.RunWith(bytes, "ffmpeg", "ffmpeg", "-v", "error", "-i", "pipe:0", "-f", "wav", "-c:a", "pcm_s16le", "pipe:1");
            var clip = AudioClip.Decode(bytes, file);
            var mono = AudioClip.Create("", Resampler.ToMono(clip, clip.Frequency), 1, clip.Frequency);
            return SpeechSynthesizer.TrimSilence(mono, RelativeSilence * Amplitude.Peak(mono.Data));
        }
        catch (Exception exception) when (exception is InvalidDataException or ContentException)
        {
            throw new ContentException(exception.Message, file);
        }
    }
}
