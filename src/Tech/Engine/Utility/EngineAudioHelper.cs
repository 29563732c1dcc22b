using System;
using System.IO;
using System.Linq;
using GameEngine;
using Tech.Flow;
using Tech.General;

namespace Tech.Engine.Audio;

/// <summary>Finds the source files of sounds and measures clips. Not used at present.</summary>
public static class EngineAudioHelper
{
    /// <summary>The project's folder, four levels above that of a built program.</summary>
    public static string enginePath => Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../../../../"));

    public static string engineResourcesPath => Path.Combine(enginePath, "content/assets/");

    /// <summary>Returns the path at which the source file of an asset key would lie; "" with a logged error if the key has no sound.</summary>
    public static string GetAudioPath(object? audio)
    {
        if (audio == null)
        {
            Log.Error("Can't find audio as it's null!");
            return "";
        }

        var paths = Asset.Mappings[audio];
        var path = paths.FirstOrDefault(static file => file.Contains(".wav")) ?? paths.FirstOrDefault(static file => file.Contains(".mp3"));
        if (path != null)
            return Path.GetFullPath(engineResourcesPath + path);
        Log.Error("Can't find audio!");
        return "";
    }

    /// <summary>Always returns 0. Use <see cref="GetDurationForAudioClip"/> instead.</summary>
    public static int GetDuration_Win32(string assetPath) => 0;

    public static Future<int> GetDurationForAudioClip(object clipKey) => GetDurationForAudioClip_Engine(clipKey);

    /// <summary>Loads a clip and returns its length in whole milliseconds.</summary>
    public static Future<int> GetDurationForAudioClip_Engine(object clipKey)
    {
        var duration = new Future<int>();
        Asset.LoadAsync<AudioClip>(clipKey, null, clip => duration.Value = (int)(clip.Length * 1000));
        return duration;
    }
}
