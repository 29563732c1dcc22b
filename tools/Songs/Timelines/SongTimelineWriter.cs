/*
 * Builds a song's timeline as JSON, a list of tracks whose clips have start times and mostly
 * lengths in seconds on the song's one time axis. Write is the entry point and lays the tracks out
 * in order. Each animation clip passes through Play, which records it in a shared dictionary and
 * puts only its path into the JSON. The track methods are lazy iterators, so the dictionary is
 * complete only because Write and Track enumerate them into arrays before Write returns.
 */
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Songs.Timelines.Tracks;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Animators;
using WrenfoldTools.Code;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Songs;

/// <summary>Writes the timeline of a family of songs on the time axis of its score, with the parts in a row.</summary>
internal sealed class SongTimelineWriter(TimelineSong song, AnimationLibrary library)
{
    public const string StageTrack = "Stage";
    public const string CurtainsTrack = "Curtains";
    public const string ItemTrack = "Item";
    public const string BackdropTrack = "Backdrop";

    private const string CurtainController = "Activities/Songs/Common/Physicals/Curtains/CurtainController";

    /// <summary>A jump is decided this long before the end of its part.</summary>
    private const double ConditionSeconds = 0.3;

    private const double BandFadeSeconds = 0.2;

    private readonly Dictionary<string, AnimationClip> _clips = [];
    private readonly SongKidClips _kidClips = new(song);
    private readonly SongStageClips _stageClips = new(song);

    /// <summary>
    /// The suffix keeps this apart from the track with the kid's dances, which is named by the role
    /// alone.
    /// </summary>
    public static string GestureTrackOf(SongKid kid) => kid.Role + " gestures";

    public static string InstrumentTrackOf(SheetEntry musician) => musician.Text + " instrument";

    /// <returns>The timeline, and the animation clips that it names, by asset path.</returns>
    public (JObject Timeline, IReadOnlyDictionary<string, AnimationClip> Clips) Write()
    {
        // Flow control comes first, so that the other tracks show the target of a jump in the same frame.
        JArray tracks =
        [
            Track("Flow Control", nameof(SongFlowControlTrack), song.Score.Parts.SelectMany(FlowClips)),
            Track("Parts", nameof(SongPartLayoutTrack), song.Score.Parts.Select(LayoutClip)),
            Track(BackdropTrack, nameof(ChunkObjectTrack), []),
            Track(StageTrack, nameof(AnimationTrack), [Play(_stageClips.Stage(), 0)]),
            Track(ItemTrack, nameof(AnimationTrack), [Play(_stageClips.Item(), 0)]),
            Track(CurtainsTrack, nameof(AnimationTrack), song.Directions("curtains").Select(CurtainClip)),
            .. song.Kids.SelectMany(KidTracks),
            .. song.Stage.Entries("musician").SelectMany(MusicianTracks),
        ];
        return (new JObject { ["tracks"] = tracks }, _clips);
    }

    private static JObject Track(string name, string type, IEnumerable<JObject> clips) =>
        new() { ["name"] = name, ["type"] = type, ["clips"] = new JArray(clips) };

    /// <summary>
    /// Covers the part exactly. With parts of 4 s and 6 s, the second span starts at 4 and lasts 6,
    /// so spans of successive parts touch without a gap.
    /// </summary>
    private JObject Span(SongPart part, JObject template) =>
        new() { ["name"] = part.Name, ["at"] = song.StartOf(part), ["for"] = song.SecondsOf(part), ["template"] = template };

    /// <summary>
    /// Sets no length of its own; a caller that must limit the clip adds "for" to the returned
    /// object.
    /// </summary>
    private JObject Play(AnimationClip clip, double start)
    {
        var path = $"{song.ScenePath}/{clip.Name}";
        // Assigned by index because a curtain clip that the score uses twice arrives here twice
        // under one path. Different clips need different names, or the later one replaces the
        // earlier.
        _clips[path] = clip;
        return new JObject { ["clip"] = path, ["at"] = start, ["afterEnd"] = "hold" };
    }

    private JObject LayoutClip(SongPart part) => Span(part, new JObject { [nameof(SongPartLayoutData.SongPartName)] = part.Name });

    /// <summary>
    /// Each part gets a clip over its whole length, and a part with jumps also gets a short
    /// condition clip at its end.
    /// </summary>
    private IEnumerable<JObject> FlowClips(SongPart part)
    {
        yield return Span(part, new JObject { [nameof(SongFlowControlData.MarkerName)] = part.Name });
        if (part.Jumps.Count == 0)
            yield break;

        // The condition clip of the waiting part carries the interaction mark instead of the
        // part's own name.
        var isWaiting = part.Markers.Exists(static marker => marker.Name == TimelineRules.InteractionMarker);
        // Ends exactly with the part: for a part from 10 to 18 s it starts at 17.7 and lasts 0.3.
        // The three target arrays run in parallel, so index i in each belongs to the same jump,
        // and a jump without a parameter keeps its place with an empty key.
        yield return new JObject
        {
            ["name"] = part.Name + " condition",
            ["at"] = song.EndOf(part) - ConditionSeconds,
            ["for"] = ConditionSeconds,
            ["template"] = new JObject
            {
                [nameof(SongFlowControlData.MarkerName)] = isWaiting ? TimelineRules.InteractionMarker : part.Name,
                [nameof(SongFlowControlData.IsConditionClip)] = true,
                [nameof(SongFlowControlData.TargetDataNames)] = new JArray(part.Jumps.Select(static jump => jump.Part)),
                [nameof(SongFlowControlData.TargetDataConditionKeys)] = new JArray(part.Jumps.Select(static jump => jump.Parameter ?? "")),
                [nameof(SongFlowControlData.TargetDataConditionValues)] = new JArray(part.Jumps.Select(static jump => jump.Value)),
                [nameof(SongFlowControlData.TransitionAtEndOfClip)] = true,
            },
        };
    }

    /// <summary>
    /// The direction's word picks the clip by name, so a word without a matching curtain clip is
    /// reported at the part that uses it.
    /// </summary>
    private JObject CurtainClip((SongPart Part, string Word, double Start, double End) direction) => Play(
        library.Clip($"{CurtainController}/Curtains_{direction.Word}") ?? throw song.Fault(direction.Part, $"the curtains cannot \"{direction.Word}\""),
        direction.Start);

    private IEnumerable<JObject> KidTracks(SongKid kid)
    {
        yield return Track(kid.Role, nameof(AnimationTrack), song.Score.Parts.Select(part =>
        {
            // The exact length, so that the clips neither overlap nor leave gaps.
            var dance = Play(_kidClips.Dance(kid, part, library), song.StartOf(part));
            dance["for"] = song.SecondsOf(part);
            return dance;
        }));
        // Null means that the kid has no gestures. A kid whose gestures do not all have rows in
        // one part makes GesturePart throw instead.
        if (song.GesturePart(kid) is not { } gesturePart)
            yield break;
        var gesture = Span(gesturePart, new JObject { [nameof(DynamicAnimationData.Tag)] = kid.Role });
        yield return Track(GestureTrackOf(kid), nameof(DynamicAnimationTrack), [gesture]);
    }

    private IEnumerable<JObject> MusicianTracks(SheetEntry musician)
    {
        // The first "End" in the band's row counts; without one, the band plays to the end of the
        // song.
        var ending = song.Directions("band").Where(static direction => direction.Word == "End")
            .Select(static direction => direction.Start).FirstOrDefault(song.Seconds);
        var playing = Play(_stageClips.Musician(musician, "plays", library), 0);
        // Runs on past the start of the flourish, so the two clips overlap: with an ending at 60
        // s, playing lasts until 60.2 while the flourish begins at 60.
        playing["for"] = ending + BandFadeSeconds;
        var flourish = Play(_stageClips.Musician(musician, "ends", library), ending);
        yield return Track(musician.Text, nameof(AnimationTrack), [playing, flourish]);
        // One song of the family with an entry for this musician is enough, since all its songs
        // share this timeline.
        if (song.Sheet.Songs.Any(variation => variation.Entry.Find(musician.Text) != null))
            yield return Track(InstrumentTrackOf(musician), nameof(ChunkObjectTrack), []);
    }
}
