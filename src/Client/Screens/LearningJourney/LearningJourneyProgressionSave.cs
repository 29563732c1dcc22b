using System;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.IO;
using Client.Account;
using GameEngine;
using Newtonsoft.Json;
using Tech.General;

namespace Client.Screens.LearningJourney;

/// <summary>The steps of the child's learning journey and which of them are done, in a file on this machine.</summary>
public sealed class LearningJourneyProgressionSave
{
    public const string FileName = "learningJourneyData.json";
    public const int CurrentLatestSaveVersion = 2;

    [AllowNull]
    public static LearningJourneyProgressionSave Instance
    {
        get => field ??= Load();
        set;
    }

    public static string PathToFile => Path.Combine(Application.PersistentFolder, FileName);

    /// <summary>Whether all steps are done, and of the journey that the account has now. It is written, but never read.</summary>
    public bool Completed =>
        Pellora.WorldService?.Account?.LearningJourney?.CreatedAt <= DateTime
            && IsVersionValid
            && GeneratedActivities.TrueForAll(static step => step.IsComplete);

    [JsonProperty(Order = 1)]
    public string? UserName { get; set; }

    [JsonProperty(Order = 2)]
    public int SaveVersion { get; set; } = CurrentLatestSaveVersion;

    /// <summary>When the journey was assigned.</summary>
    [JsonProperty(Order = 3)]
    public DateTime? DateTime { get; set; }

    [JsonProperty(Order = 4, NullValueHandling = NullValueHandling.Ignore)]
    public List<LearningJourneyActivity> GeneratedActivities { get; set; } = [];

    [JsonIgnore]
    public bool IsCorrectUser => UserName == Pellora.WorldService?.Account?.UserName;

    [JsonIgnore]
    public bool IsVersionValid => SaveVersion == CurrentLatestSaveVersion;

    /// <summary>Has the file read anew, as for another account.</summary>
    public static void Initialize() => Instance = null;

    /// <summary>An empty save, unless the file is one of this account and this version.</summary>
    public static LearningJourneyProgressionSave Load()
    {
        try
        {
            if (File.Exists(PathToFile)
                && JsonConvert.DeserializeObject<LearningJourneyProgressionSave>(File.ReadAllText(PathToFile))
                    is { IsCorrectUser: true, IsVersionValid: true } save)
            {
                save.GeneratedActivities.RemoveAll(static step => step == null);
                return save;
            }
        }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Info($"The learning journey begins anew, because its file can't be read: {fault.Message}");
        }

        return new LearningJourneyProgressionSave();
    }

    /// <returns>Whether there was a file.</returns>
    public static bool DeleteSave()
    {
        var exists = File.Exists(PathToFile);
        File.Delete(PathToFile);
        return exists;
    }

    public void Save(string? userName, DateTime? dateTime)
    {
        UserName = userName;
        DateTime = dateTime;
        try
        {
            // A half-written file must not take the place of a whole one.
            File.WriteAllText(PathToFile + ".new", JsonConvert.SerializeObject(this, Formatting.Indented));
            File.Move(PathToFile + ".new", PathToFile, overwrite: true);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The learning journey can't be saved: {fault.Message}");
        }
    }
}
