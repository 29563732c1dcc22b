using System;
using System.Linq;
using System.Numerics;
using Client.Physicals;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Animators;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Songs;

/// <summary>Makes a timeline song's animation clips for the camera, the cloth, the items and the musicians.</summary>
internal sealed class SongStageClips(TimelineSong song)
{
    public const string CameraPath = "CameraContainer/Camera";
    public const string LiftClothName = "Lift Cloth";
    public const string DropClothName = "Drop Cloth";

    /// <summary>The tempo at which the musicians' own clips play.</summary>
    private const double BandTempo = 144;

    private const double PopSeconds = 0.45;
    private const double HopSeconds = 0.4;
    private const float HopMetres = 0.3f;
    private const float BounceMetres = 0.14f;
    private const float BounceDegrees = 7;

    /// <summary>The camera's shot before the score moves it.</summary>
    public SheetEntry FirstShot => song.Stage.Require("shot");

    public static Vector3 PositionOf(SheetEntry shot) => TimelineSong.VectorOf(shot.Require("at"));

    public static Vector3 EulerOf(SheetEntry shot)
    {
        var line = Vector3.Normalize(TimelineSong.VectorOf(shot.Require("look")) - PositionOf(shot));
        return new Vector3(float.RadiansToDegrees(-MathF.Asin(line.Y)), Yaw.Of(line), 0);
    }

    /// <summary>One clip for the whole song that plays on the scene's root: the camera and the switches of the cloth.</summary>
    public AnimationClip Stage()
    {
        var tracks = new JObject { [CameraPath] = CameraTracks() };
        if (song.HasCloth)
        {
            tracks[LiftClothName] = SwitchTrack("Lift");
            tracks[DropClothName] = SwitchTrack("Drop");
        }

        return Compile("Stage", tracks);
    }

    /// <summary>One clip for the whole song that plays on the verse's item. Thing k hops, and gets its number, at the mark "nk".</summary>
    public AnimationClip Item()
    {
        var tracks = new JObject { [""] = new JObject { ["scale"] = ItemScaleKeys() } };
        var counts = song.Markers().Where(static marker => marker.Name is ['n', >= '1' and <= '9', ..]).ToDictionary(static marker => marker.Name[1..]);
        // An item that is not counted is a single thing.
        foreach (var number in counts.Keys.DefaultIfEmpty("1"))
        {
            double? counted = counts.TryGetValue(number, out var marker) ? marker.Time : null;
            tracks[$"Thing {number}"] = ThingTracks(counted);
            if (counted is { } time)
                tracks[$"Thing {number}/Number"] = new JObject { ["scale"] = new JArray(Key(0, 0), Key(time, 0), Key(time + HopSeconds, 1, "overshoot")) };
        }

        return Compile("Item", tracks);
    }

    /// <summary>A musician's clip at the tempo of the song, without the sounds that it makes in the world.</summary>
    public AnimationClip Musician(SheetEntry musician, string line, AnimationLibrary library)
    {
        var entry = musician.Require(line);
        var source = library.Source(musician.Text, entry.Text)?.DeepClone() as JObject ?? throw entry.Fault($"{musician.Text} has no clip \"{entry.Text}\"");
        var stretch = BandTempo / song.Score.Tempo;
        source["seconds"] = (double)source["seconds"]! * stretch;
        foreach (var key in source["keys"]!)
            key[0] = (double)key[0]! * stretch;
        source.Remove("events");
        return library.Compile(musician.Text, entry.Text, source);
    }

    private static JArray Key(double time, JToken value, string ease = "") => [time, value, ease];

    private AnimationClip Compile(string name, JObject tracks) =>
        ClipCompiler.Compile(name, new JObject { ["seconds"] = song.Seconds, ["tracks"] = tracks }, rig: null);

    /// <summary>Moves the camera from shot to shot. It travels to a shot for as long as the score holds the shot's name.</summary>
    private JObject CameraTracks()
    {
        // Two keys at the same time would make the camera jump.
        const double ShortestKeyDistance = 0.01;
        var positions = new JArray();
        var rotations = new JArray();
        var shot = FirstShot;
        var lastTime = double.NegativeInfinity;
        AddKey(0);
        foreach (var (part, name, start, end) in song.Directions("camera"))
        {
            AddKey(start);
            shot = song.Stage.Entries("shot").FirstOrDefault(entry => entry.Text == name) ?? throw song.Fault(part, $"there is no shot \"{name}\"");
            AddKey(end);
        }

        return new JObject { ["position"] = positions, ["rotation"] = rotations };

        void AddKey(double time)
        {
            if (time - lastTime < ShortestKeyDistance)
                return;
            lastTime = time;
            positions.Add(Key(time, JsonVectors.Rounded(PositionOf(shot))));
            rotations.Add(Key(time, JsonVectors.Rounded(EulerOf(shot))));
        }
    }

    /// <summary>A scale that grows from nothing at each "Enter" of the item and shrinks to nothing at each "Exit".</summary>
    private JArray ItemScaleKeys()
    {
        var keys = new JArray { Key(0, 0) };
        foreach (var (_, word, start, _) in song.Directions("item").Where(static direction => direction.Word is "Enter" or "Exit"))
        {
            var enters = word == "Enter";
            if (start > 0)
                keys.Add(Key(start, enters ? 0 : 1));
            keys.Add(enters ? Key(start + PopSeconds, 1, "overshoot") : Key(start + PopSeconds, 0, "anticipate"));
        }

        return keys;
    }

    private JObject ThingTracks(double? counted)
    {
        var hops = song.Directions("item").Where(static direction => direction.Word == "Bounce")
            .Select((direction, index) => (direction.Start, Metres: BounceMetres, Degrees: index % 2 == 0 ? BounceDegrees : -BounceDegrees)).ToList();
        if (counted is { } time)
            hops.Add((time, HopMetres, 0));

        var offsets = new JArray { Key(0, JsonVectors.Rounded(Vector3.Zero)) };
        var turns = new JArray { Key(0, 0) };
        foreach (var (start, metres, degrees) in hops.OrderBy(static hop => hop.Start))
        {
            foreach (var (share, height) in (ReadOnlySpan<(double, float)>)[(0, 0), (0.5, 1), (1, 0)])
            {
                offsets.Add(Key(start + share * HopSeconds, JsonVectors.Rounded(Vector3.UnitY * metres * height)));
                turns.Add(Key(start + share * HopSeconds, degrees * height));
            }
        }

        return new JObject { ["offset"] = offsets, ["turn"] = turns };
    }

    private JObject SwitchTrack(string word)
    {
        var keys = new JArray { Key(0, false) };
        foreach (var (_, _, start, end) in song.Directions("cloth").Where(direction => direction.Word == word))
        {
            keys.Add(Key(start, true));
            keys.Add(Key(end, false));
        }

        return new JObject { ["AnimatorSetter.TriggerParameter"] = keys };
    }
}
