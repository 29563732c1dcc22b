/*
 * Derives the test scene's timeline from the lengths of the score's sections, so the clips follow
 * when the score changes. Each sheet is a job of its own, but only the one of the farm type writes
 * anything. One track holds the jumps, and three more each hold a clip for one part.
 */
using Client.Activities.Songs;
using Client.Activities.Songs.Timelines.Tracks;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Songs;

/// <summary>Writes the timeline of the scene "SongTest" from the farm score: waiting loop, verse and outro in a row, with the jumps between them.</summary>
public sealed class SongTestTimelineStep : IContentStep
{
    private const string TimelinePath = "Activities/Songs/Tools/SongTest";

    /// <summary>The length of the clip that makes a jump, which even a slow frame must not skip.</summary>
    private const double JumpSeconds = 0.3;

    public string Name => "song-test-timeline";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => SongKeys.IsSheet(file) ? file : null;

    public void Run(ContentContext context)
    {
        var sheet = new SongSheet(context.File, context.ReadText(context.File));
        if (sheet.Type != SongType.OldMacdonald)
            return;
        var score = sheet.ReadScore(SoundSources.Of(context));
        // The waiting loop starts at 0, so its length is also the start of the verse.
        var verseStart = Seconds("2.Interaction");
        // The verse spans intro and vocals: with 4 s of waiting, 2 s of intro and 10 s of vocals,
        // it starts at 4 and the outro at 16.
        var outroStart = verseStart + Seconds("1.Intro") + Seconds("3.Vocals");
        // Each jump sits where a part ends and leads back to that part's start: to 0 during a wait
        // for a selection, to the verse while more verses remain.
        var jumps = new JArray(Jump(verseStart, TransitionConditions.OnWaitingSelection, 0), Jump(outroStart, TransitionConditions.HasMoreVerses, verseStart));
        var tracks = new JArray(
            Track("Jumps", nameof(DirectorTimelineTrack), jumps),
            Section("Waiting", 0, verseStart),
            Section("Verse", verseStart, outroStart - verseStart),
            Section("Outro", outroStart, Seconds("4.Outro")));
        context.Add(TimelinePath, nameof(Timeline), new JObject { ["tracks"] = tracks });

        double Seconds(string marker) =>
            ScoreSections.ShortestSeconds(score, marker) ?? throw new ContentException($"the score has no mark \"{marker}\"", sheet.ScoreFile, 1);
    }

    private static JObject Track(string name, string type, JArray clips) => new() { ["name"] = name, ["type"] = type, ["clips"] = clips };

    private static JObject Section(string name, double start, double seconds) =>
        Track(name, nameof(ActiveTrack), new JArray(new JObject { ["at"] = start, ["for"] = seconds }));

    /// <summary>
    /// Takes both times in seconds, but the clip's target is stored in frames, hence the
    /// multiplication.
    /// </summary>
    private static JObject Jump(double at, TransitionConditions condition, double target) => new()
    {
        ["at"] = at,
        ["for"] = JumpSeconds,
        [nameof(DirectorTimelineClip.Template)] = new JObject
        {
            [nameof(DirectorTimelineBehaviour.GoToTimeCondition)] = condition.ToString(),
            [nameof(DirectorTimelineBehaviour.GoToTime)] = target * DirectorTimelineBehaviour.FramesPerSecond,
        },
    };
}
