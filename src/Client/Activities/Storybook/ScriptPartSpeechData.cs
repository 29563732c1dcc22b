using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using Client.Learning;
using Client.TeacherPlatform;
using Newtonsoft.Json.Linq;
using Tech.Flow;
using Tech.General;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Storybook;

/// <summary>One part of the speech of a page: a recorded clip, or a word that is spelt sound by sound.</summary>
public sealed class ScriptPartSpeechData
{
    /// <summary>The authors' folder of recorded clips, with Windows separators. Not used at present.</summary>
    public const string VoiceOverPath = @"..\..\..\..\EngineProject\Assets\Resources\Activities\VoiceOver\";

    /// <summary>The interval, in seconds, to which authors align the start of a part. Not used at present.</summary>
    public const float OffsetSegment = 0.5f;

    public const string LogPrefix = "#ScriptPartSpeechData#[ScriptPartSpeechData] ";

    private const string VoiceOverNamespace = "Client.Assets.Activities.VoiceOver.";
    private const int PhonospellVersion = 3;

    public ScriptPartSpeechData(object clipKey, int duration, float offset) : this(offset, isPhonospell: false)
    {
        ClipKey = clipKey;
        Duration = duration;
    }

    public ScriptPartSpeechData(float offset, bool isPhonospell)
    {
        AudioOffset = offset;
        IsPhonospell = isPhonospell;
    }

    /// <summary>Creates a part for a newly recorded file. Not used at present.</summary>
    public ScriptPartSpeechData(string clipFileLocation, int duration, float offset) : this(offset, isPhonospell: false)
    {
        ClipFileLocation = clipFileLocation;
        Duration = duration;
    }

    public ScriptPartSpeechData(Future<Queue<AudioQueueItem>> audioQueue, float offset) : this(offset, isPhonospell: true)
    {
        AudioQueueLoader = audioQueue;
        if (audioQueue.Available)
            Duration = audioQueue.Value.GetTotalDuration();
        else
            audioQueue.Arrived += _ => Duration = audioQueue.StoredValue.GetTotalDuration();
    }

    /// <summary>The gap after the end of the previous part, in seconds. If it is negative, the two overlap.</summary>
    public float AudioOffset { get; private set; }

    public bool IsPhonospell { get; }

    /// <summary>The asset key of a recorded clip.</summary>
    public object? ClipKey { get; }

    /// <summary>The sounds of a word that is spelt.</summary>
    public Future<Queue<AudioQueueItem>>? AudioQueueLoader { get; }

    /// <summary>The length in milliseconds, which is known once the sound has loaded.</summary>
    public int Duration { get; private set; }

    /// <summary>The path of a newly recorded file, with Windows separators; empty in the running program. Not used at present.</summary>
    public string ClipFileLocation { get; private set; } = "";

    /// <summary>The seconds from the end of the clip to the next <see cref="OffsetSegment"/>. Not used at present.</summary>
    public float AudioAutoOffset
    {
        get
        {
            var seconds = Duration / 1000f;
            return MathF.Ceiling(seconds / OffsetSegment) * OffsetSegment - seconds;
        }
    }

    /// <summary>The folder of the recorded file, which is named after the voice. Not used at present.</summary>
    public string ClipFileLocationVoice => ClipFileLocation.Split('\\') is [.., var voice, _] ? voice : "";

    /// <summary>The name of the recorded file without its extensions. Not used at present.</summary>
    public string ClipFileLocationName => ClipFileLocation.Split('\\')[^1].Split('.')[0];

    /// <summary>The word and its emphasised sound as the script names them; null for a recorded clip, and for a part that is not from a script.</summary>
    private JToken? Phonospell { get; init; }

    /// <returns>Null for a part that can't be said.</returns>
    public static ScriptPartSpeechData? ParseFromObject(JToken part)
    {
        var offset = float.Parse(part.RequiredText("audioOffset"), CultureInfo.InvariantCulture);
        return bool.Parse(part.RequiredText("isPhonospell"))
            ? ParsePhonospell(part.Required("phonospell"), offset)
            : FindClip(part.RequiredText("clipType"), part.RequiredText("clipValue"), offset);
    }

    /// <summary>Reads a part in its binary form, which can't hold words that are spelt.</summary>
    /// <returns>Null for a part that can't be said.</returns>
    public static ScriptPartSpeechData? Read(BinaryReader reader)
    {
        var offset = reader.ReadSingle();
        if (reader.ReadBoolean())
            return null;
        return FindClip(reader.ReadString(), reader.ReadString(), offset);
    }

    /// <summary>Not used at present.</summary>
    public void SetAudioOffset(float offset) => AudioOffset = offset;

    /// <summary>Sets the length of a recorded clip, in milliseconds. That of a spelt word follows from its sounds.</summary>
    public void SetClipDuration(int duration)
    {
        if (!IsPhonospell)
            Duration = duration;
    }

    /// <summary>Returns the part as JSON for a script, and moves a newly recorded file to the folder of its voice. Not used at present.</summary>
    public JObject DumpToObject()
    {
        var part = new JObject { ["audioOffset"] = AudioOffset, ["isPhonospell"] = IsPhonospell };
        if (IsPhonospell)
        {
            part["phonospell"] = Phonospell?.DeepClone();
            return part;
        }

        var (type, value) = StoreClip();
        part["clipType"] = type;
        part["clipValue"] = value;
        return part;
    }

    /// <summary>Writes the part in its binary form; see <see cref="DumpToObject"/>. Not used at present.</summary>
    public void Write(BinaryWriter writer)
    {
        writer.Write(AudioOffset);
        writer.Write(IsPhonospell);
        if (IsPhonospell)
            return;
        var (type, value) = StoreClip();
        writer.Write(type);
        writer.Write(value);
    }

    private static ScriptPartSpeechData? FindClip(string type, string member, float offset)
    {
        if (type == "")
            return null;
        return AssemblyUtil.ClassParse(typeof(ScriptPart), type) is { } keys && EnumUtil.TryParse(keys, member, out var key)
            ? new ScriptPartSpeechData(key!, duration: 0, offset)
            : null;
    }

    private static ScriptPartSpeechData? ParsePhonospell(JToken phonospell, float offset)
    {
        if (int.Parse(phonospell.RequiredText("version")) != PhonospellVersion)
        {
            Log.Error(LogPrefix + "Phonospell data version of older then 3 receieved! We no longer support it, please use Storybook tool to update it.");
            return null;
        }

        var id = phonospell.RequiredText("wordID");
        if (CollectionManager.CurriculumObjects.Find<CurriculumWord>(id) is not { } word)
        {
            Log.Error($"{LogPrefix}Word ID of {id} couldn't be found!");
            return null;
        }

        var emphasis = int.Parse(phonospell.RequiredText("emphasisIndex"));
        if (emphasis >= word.Phonics?.Count)
            Log.Error($"This can't be right! emphasisIndex={emphasis} is out of range \"{word.Name}\".Phonics.Count={word.Phonics.Count}");
        return new ScriptPartSpeechData(word.LoadPhonicAudioQueue(emphasis), offset) { Phonospell = phonospell };
    }

    private static string ToLocalPath(string path) => path.Replace('\\', Path.DirectorySeparatorChar);

    /// <summary>Moves a newly recorded file to the folder of its voice, and returns the names by which a script refers to the clip.</summary>
    private (string Type, string Value) StoreClip()
    {
        if (ClipFileLocation == "")
            return (ClipKey?.GetType().FullName ?? "", ClipKey?.ToString() ?? "");

        var voice = ClipFileLocationVoice;
        var name = ClipFileLocationName;
        var target = $@"{VoiceOverPath}{voice}\{name}.wav";
        if (target != ClipFileLocation && File.Exists(ToLocalPath(ClipFileLocation)))
        {
            Directory.CreateDirectory(Path.GetDirectoryName(ToLocalPath(target))!);
            File.Move(ToLocalPath(ClipFileLocation), ToLocalPath(target), overwrite: true);
        }

        ClipFileLocation = target;
        return (VoiceOverNamespace + AssetHelper.SanitizeMemberName(voice), AssetHelper.SanitizeMemberName(name));
    }
}
