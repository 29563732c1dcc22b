using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Activities.Songs.Timelines.Tracks;
using Client.Animations;
using Client.Assets.World.Physicals.Actors_.Player_.Customization;
using Client.Character;
using Client.GameData.Common;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.General;
using PlayerAssets = Client.Assets.World.Physicals.Actors_.Player;

namespace Client.Activities.Songs.Timelines.Stage;

// The kids of the scene: their outfits, and mouths that follow whatever clip the timeline plays on them.
public sealed partial class SongActivitySceneManager
{
    private const string NoTrackMessage = "Failed to find track for sceneObject.";

    private readonly List<KidOutfitSetter> _outfitSetters = [];

    // The mouths are updated every frame, so the texts of the debug messages are made only once.
    private readonly Dictionary<(TimelineTrack Track, AnimationClip Clip), string> _clipMessages = [];
    private readonly Dictionary<SceneObject, string> _dynamicMessageKeys = [];

    /// <summary>The result of the last clip lookup for each kid object and avatar, by name.</summary>
    public Dictionary<string, string> KidAnimationDebugMessages { get; } = [];

    /// <summary>Returns the clip that is playing at the current song time. If several overlap, it is the one that started last.</summary>
    public static TimelineClip? GetCurrentlyPlayingTimelineClipFromTrack(TimelineTrack track)
    {
        var time = SongPlayer.CurrentSongTime;
        TimelineClip? playing = null;
        for (var i = 0; i < track.Clips.Count && track.Clips[i].Start <= time; i++)
        {
            if (time < track.Clips[i].End)
                playing = track.Clips[i];
        }

        return playing;
    }

    public static (AnimationClip? Clip, float Time) GetCurrentlyPlayingAnimationClipFromAnimationTrack(AnimationTrack track) =>
        GetCurrentlyPlayingTimelineClipFromTrack(track) is { } clip ? (clip.AnimationClip, (float)(SongPlayer.CurrentSongTime - clip.Start)) : (null, 0);

    public static (AnimationClip? Clip, float Time) GetCurrentlyPlayingAnimationClipFromDynamicAnimationTrack(DynamicAnimationTrack track) =>
        track.GetCurrentlyPlayingAnimationClip();

    /// <summary>A routine that dresses the kids as classmates and, when those run out, as the named students.</summary>
    /// <param name="vocabItemNames">The first item name of each option.</param>
    public IEnumerator SetKidOutfitsAndMouthAnims(List<string> vocabItemNames)
    {
        yield return StudentCustomizer.Initialize(Scope);
        yield return Asset.LoadGroupAsync<Material, MouthShapes>(Scope);
        yield return Asset.LoadAsync<AnimationCurvesAuthoredAsset>(PlayerAssets.MouthCurves, Scope);

        var classmates = GatherClassmates();
        var actors = new List<ActorNames>();
        foreach (var kid in _dataContainer.KidMappingData)
        {
            kid.KidParentGO!.Transform.Parent?.SceneObject.Active = true;
            if (actors.Count == 0)
                actors.AddRange(Actors.NamedStudentNames);
            var setter = classmates.Count > 0
                ? new KidOutfitSetter(kid, Scope, Rand.PopRandom(classmates))
                : new KidOutfitSetter(kid, Scope, Rand.PopRandom(actors));
            yield return setter.Load(vocabItemNames);
            SetupMouth(kid, setter);
            _outfitSetters.Add(setter);
        }
    }

    public void SetDynamicPerVerseOutfits(int dynamicItemId)
    {
        foreach (var setter in _outfitSetters)
            setter.SetOutfit(dynamicItemId);
    }

    /// <summary>Moves a kid's mouth every frame until the scope ends.</summary>
    public void SetupMouth(KidMappingData kid, KidOutfitSetter setter)
    {
        var mouth = new StudentMouth(Scope);
        Scope.Tick += () =>
        {
            if (kid.GetKidDynamicGO() is not { } avatar)
                return;
            var isMoving = AttempteToUpdateMouthAnim(avatar, mouth, setter, isDynamic: true)
                || AttempteToUpdateMouthAnim(kid.KidParentGO!, mouth, setter, isDynamic: false);
            if (!isMoving)
                mouth.Update(null, 0, setter.Layout.MouthRenderer);
        };
    }

    /// <summary>Shapes the mouth according to the clip that the timeline plays on an object. Returns false if it plays none.</summary>
    public bool AttempteToUpdateMouthAnim(SceneObject sceneObject, StudentMouth mouth, KidOutfitSetter setter, bool isDynamic)
    {
        if (sceneObject.Get<Animator>() is not { } animator)
            return false;
        var playing = GetCurrentlyPlayingAnimationClipAndTime(animator, out var message);
        KidAnimationDebugMessages[isDynamic ? DynamicMessageKey(sceneObject) : sceneObject.Name] = message;
        if (playing is not var (clip, time))
            return false;
        mouth.Update(clip, time, setter.Layout.MouthRenderer);
        return true;
    }

    /// <summary>The clip of the first of the animator's tracks that plays one, with the seconds since its start; null when none does.</summary>
    public (AnimationClip Clip, float Time)? GetCurrentlyPlayingAnimationClipAndTime(Animator animator, out string message)
    {
        var tracks = _director.Timeline!.Tracks;
        for (var i = 0; i < tracks.Count; i++)
        {
            if (TimelineOutput.ComponentOf<Animator>(_director.Outputs[i].Target) != animator)
                continue;
            var (clip, time) = tracks[i] switch
            {
                AnimationTrack baked => GetCurrentlyPlayingAnimationClipFromAnimationTrack(baked),
                DynamicAnimationTrack dynamic => GetCurrentlyPlayingAnimationClipFromDynamicAnimationTrack(dynamic),
                _ => default,
            };
            if (clip == null)
                continue;
            message = ClipMessage(tracks[i], clip);
            return (clip, time);
        }

        message = NoTrackMessage;
        return null;
    }

    private static List<ClassMatesData.ClassMateData> GatherClassmates()
    {
        if (WrenfoldApp.IsWorld)
            return [.. Pellora.WorldService?.ClassMates.ClassmatesData ?? []];
        var students = Pellora.ClassroomService?.SelectedClass?.Enrollment ?? [];
        return [.. students.Where(static student => student.Avatar != null).Select(static student => new ClassMatesData.ClassMateData(student.Avatar!))];
    }

    private string DynamicMessageKey(SceneObject avatar)
    {
        if (!_dynamicMessageKeys.TryGetValue(avatar, out var key))
        {
            key = avatar.Name + " (Dynamic)";
            _dynamicMessageKeys[avatar] = key;
        }

        return key;
    }

    private string ClipMessage(TimelineTrack track, AnimationClip clip)
    {
        if (!_clipMessages.TryGetValue((track, clip), out var message))
        {
            var prefix = track is DynamicAnimationTrack ? "Found data for Dynamic Animation Track: " : "Found data for Animation Track: ";
            message = $"{prefix}{track.Name}. Clip Name = {clip.Name}";
            _clipMessages[(track, clip)] = message;
        }

        return message;
    }
}
