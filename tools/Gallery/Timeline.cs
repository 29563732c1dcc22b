using System.Linq;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>A timeline with a repeated clip, a pause, and a jump over another clip. The events are listed below it in their order.</summary>
public sealed class Timeline : GalleryScene
{
    private const string Controller = "World/Physicals/Actors/Player/StudentAnimController";
    private const float Left = -3.4f;
    private const float UnitsPerSecond = 0.62f;

    /// <summary>The time of the jump, which leaves out the clip that begins there.</summary>
    private const double JumpSeconds = 6;

    /// <summary>The time to which the jump leads, where the last clip begins.</summary>
    private const double JumpTargetSeconds = 9;

    /// <summary>The time in which a clip blends into the next one.</summary>
    private const double BlendSeconds = 0.2;

    private static readonly (string Clip, double Start, double Length, string Colour)[] Programme =
    [
        ("Dance1", 0, 2, "#6CC5F0"), ("Wave_1", 2, 1.9, "#FFC94D"),
        ("Speech_Neutral1", 3.9, 2.1, "#FF8F6B"), ("Bed_Idle", JumpSeconds, 3, "#B18AE8"), ("Cheer1", JumpTargetSeconds, 1.5, "#74CB5B"),
    ];

    private TimelineDirector _director = null!;
    private int _eventCount;

    public override float ShotAfter => 12.2f;

    public override void Build()
    {
        Picture.FlatCamera(5.4f);
        DrawProgramme();
        var tracks = CreateTracks();
        var owner = new SceneObject("Director");
        owner.Add<SignalReactions>().Add("jump").Raised += () =>
        {
            Report("jump");
            _director.Time = JumpTargetSeconds;
        };
        _director = owner.Add<TimelineDirector>();
        _director.Timeline = new GameEngine.Timeline("Show", tracks);
        // Otherwise the time would be 0 again when the end is reported.
        _director.AtEnd = TimelineEnd.Hold;
        _director.Stopped += _ => Report("end");
        AddFigures();
        _director.Play();
    }

    private static Vector3 At(double time, float height) => new(Left + (float)time * UnitsPerSecond, height, 0);

    /// <summary>Draws the clips as blocks along a time axis.</summary>
    private static void DrawProgramme()
    {
        foreach (var (name, start, length, colour) in Programme)
        {
            var centre = At(start + length / 2, -1.2f);
            Toys.AddBlock(null, centre, new Vector3((float)length * UnitsPerSecond * 0.97f, 0.26f, 0.1f), colour);
            Picture.Label(name, centre - Vector3.UnitZ, 0.15f);
        }
    }

    /// <summary>Creates the track of the events, and one for each figure.</summary>
    private TimelineTrack[] CreateTracks()
    {
        var control = new ControlTrack();
        control.AddClip(new RoundsClip(3, 0, Report), 0, 2, "three rounds");
        control.AddClip(new PromptClip(Report), 4.4, 1.2, "prompt");
        control.AddMarker(JumpSeconds, "jump");
        AnimationTrack[] figures = [new(), new(), new()];
        var clips = ContentPack.Load<AnimatorAsset>(Controller)!.Clips;
        foreach (var (name, start, length, _) in Programme)
        {
            var clip = clips.First(clip => clip.Name == name);
            // The clip that the jump leaves out must not blend into the clip at the jump's target.
            var blendSeconds = start < JumpSeconds ? BlendSeconds : 0;
            foreach (var track in figures)
                track.AddClip(new AnimationClipAsset(clip), start, length + blendSeconds, name);
        }

        return [control, .. figures];
    }

    private void AddFigures()
    {
        string[] shirts = ["#3E8EF0", "#EF6FA0", "#58B85C"];
        for (var i = 0; i < shirts.Length; i++)
        {
            var figure = SoftFigure.Kid(AnimationSources.Library.Rig("Kid"), shirts[i]);
            // The first output belongs to the track of the events.
            _director.Outputs[i + 1].Target = figure.Place("Child", new Vector3((i - 1) * 1.5f, 0.1f, 0), 180 - 12).Add<Animator>();
        }
    }

    /// <summary>Marks the playhead's position, and adds the event to the list.</summary>
    private void Report(string text)
    {
        Toys.AddBall(null, At(_director.Time, -0.98f), new Vector3(0.09f), "#3A4A6B");
        var place = new Vector3(Left + 0.6f + _eventCount % 4 * 1.7f, -1.75f - _eventCount / 4 * 0.32f, -2);
        _eventCount++;
        Picture.Label($"{_eventCount}  {text}", place, 0.17f);
    }
}
