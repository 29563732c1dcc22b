using System;
using System.Linq;
using System.Numerics;
using Client.Activities.Songs.Authoring;
using Client.Activities.Songs.Timelines.Stage;
using Client.Activities.Songs.Timelines.Tracks;
using Client.Assets.Activities.SongsNew;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.General;
using WrenfoldTools.Animators;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Songs;

/// <summary>Writes the baked scene of a family of timeline songs: director, camera, backdrops, kids, band and curtains.</summary>
internal sealed class SongSceneWriter(TimelineSong song, AnimationLibrary library, ContentContext context)
{
    private const string Root = "@" + SongActivitySceneManager.RootGOName;
    private const string AnchorName = "Item Anchor";
    private const string BandName = "Band";
    private const string BackdropFolder = "Activities/Common/Stage/Backdrops/";
    private const string InstrumentFolder = "Activities/Songs/Common/Physicals/Instruments/";
    private const string ClothParameter = "Lifted";
    private const float FieldOfView = 35;

    /// <summary>The objects that the timeline's tracks control, by track. Each method that writes such an object adds it.</summary>
    private readonly JObject _targets = [];

    /// <summary>The settings of the tracks that change with the song or the verse. Each method that writes the objects of such a track adds them.</summary>
    private readonly JArray _trackData = [];

    public JObject Write()
    {
        _targets[SongTimelineWriter.StageTrack] = Root;
        _targets[SongTimelineWriter.CurtainsTrack] = $"{Root}/Curtains";
        _trackData.Add(TrackData(SongTimelineWriter.ItemTrack, SongPartCombineData.TrackMode.ObjectReplacement, SongItemWriter.ItemTag));
        JObject[] stage =
        [
            Group(SongActivitySceneManager.CameraContainerName, [Camera()]),
            Backdrops(),
            Place(new JObject { ["name"] = AnchorName }, song.Stage.Require("anchor")),
            Group(SongActivitySceneManager.KidsGOName, [.. song.Kids.Select(Kid)]),
            Group(BandName, [.. song.Stage.Entries("musician").Select(Musician)]),
            new JObject { ["name"] = "Curtains", ["template"] = "Activities/Songs/Common/Physicals/Curtains/Curtains" },
            .. song.HasCloth ? [ClothSetter(SongStageClips.LiftClothName, true), ClothSetter(SongStageClips.DropClothName, false)] : Array.Empty<JObject>(),
        ];

        // Hidden until the song starts, or they would stand in the room while it loads.
        foreach (var child in stage.Skip(1))
            child["active"] = false;
        var root = WithComponents(Group(SongActivitySceneManager.RootGOName, [Director(), .. stage]), Component<Animator>());
        var tool = Component<SongsEditorController>(new() { ["song"] = $"{song.Sheet.Type}", ["variantName"] = SongDataStep.Variant });
        return new JObject { ["roots"] = new JArray(root, WithComponents(new JObject { ["name"] = "Song Tool" }, tool)) };
    }

    private static JObject Component<T>(JObject? settings = null)
    {
        var component = settings ?? [];
        component.AddFirst(new JProperty("type", typeof(T).Name));
        return component;
    }

    private static JObject Group(string name, JObject[] children) => new() { ["name"] = name, ["children"] = new JArray(children) };

    private static JObject WithComponents(JObject sceneObject, params JObject[] components)
    {
        sceneObject["components"] = new JArray(components);
        return sceneObject;
    }

    private static JObject Place(JObject sceneObject, SheetEntry entry)
    {
        sceneObject["position"] = JsonVectors.Rounded(TimelineSong.VectorOf(entry.Require("at")));
        if (entry.Find("yaw") is { } yaw)
            sceneObject["rotation"] = JsonVectors.Rounded(Vector3.UnitY * yaw.ParseNumber(yaw.Text));
        if (entry.Find("scale") is { } scale)
            sceneObject["scale"] = scale.ParseNumber(scale.Text);
        return sceneObject;
    }

    private static JObject TrackData(string track, SongPartCombineData.TrackMode mode, string tag = "") =>
        new() { ["track"] = $"{Root}/{SongActivitySceneManager.SongDirectorName}#{track}", ["itemTag"] = tag, ["mode"] = $"{mode}" };

    private static JObject Shadow() => new() { ["name"] = "Shadow", ["template"] = "Common/Physicals/Shadow" };

    private static JObject ClothSetter(string name, bool lifted) => WithComponents(new JObject { ["name"] = name }, Component<AnimatorSetter>(new()
    {
        ["parameterType"] = nameof(AnimatorSetter.ParamType.Bool),
        ["parameterName"] = ClothParameter,
        ["boolToSet"] = lifted,
    }));

    /// <summary>The children of the object at a path. Missing objects on the way are added.</summary>
    /// <remarks>An added object with the name of a child of the template changes that child.</remarks>
    private static JArray ChildrenAt(JObject sceneObject, string path)
    {
        foreach (var name in path.Split('/'))
        {
            var children = ChildrenOf(sceneObject);
            if (children.FirstOrDefault(child => (string?)child["name"] == name) is not JObject child)
            {
                child = new JObject { ["name"] = name };
                children.Add(child);
            }

            sceneObject = child;
        }

        return ChildrenOf(sceneObject);
    }

    private static JArray ChildrenOf(JObject sceneObject)
    {
        sceneObject["children"] ??= new JArray();
        return (JArray)sceneObject["children"]!;
    }

    private JObject Director()
    {
        var anchors = new JObject { ["sceneObjects"] = new JArray($"{Root}/{AnchorName}") };
        var items = new JObject { ["tag"] = SongItemWriter.ItemTag, ["slots"] = new JArray(anchors), ["slotCount"] = 1 };
        return WithComponents(
            new JObject { ["name"] = SongActivitySceneManager.SongDirectorName },
            Component<TimelineDirector>(new() { ["timeline"] = song.ScenePath, ["atEnd"] = nameof(TimelineEnd.Hold), ["targets"] = _targets }),
            Component<SongVariantDataContainer>(new() { ["songItemData"] = new JArray(items), ["kidMappingData"] = new JArray(song.Kids.Select(KidMapping)) }),
            Component<SongPartCombineData>(new() { ["itemTrackData"] = _trackData }));
    }

    private JObject Camera()
    {
        var shot = new SongStageClips(song).FirstShot;
        var camera = new JObject
        {
            ["name"] = "Camera",
            ["position"] = JsonVectors.Rounded(SongStageClips.PositionOf(shot)),
            ["rotation"] = JsonVectors.Rounded(SongStageClips.EulerOf(shot)),
        };
        return WithComponents(camera, Component<VirtualCamera>(new() { ["lens"] = new JObject { ["fieldOfView"] = FieldOfView } }));
    }

    private JObject Backdrops()
    {
        var songsByBackdrop = song.Sheet.Songs.ToLookup(static variation => variation.Entry.Require("backdrop").Text);
        AddChunkObjects(SongTimelineWriter.BackdropTrack, "Backdrops", songsByBackdrop);
        return Place(Group("Backdrops", [.. songsByBackdrop.Select(Backdrop)]), song.Stage.Require("backdrop"));
    }

    private JObject Backdrop(IGrouping<string, SongVariation> songs)
    {
        var sprite = BackdropFolder + songs.Key;
        if (!context.Exists($"assets/{sprite}.svg"))
            throw songs.First().Entry.Require("backdrop").Fault($"there is no backdrop \"{songs.Key}\"");
        return WithComponents(new JObject { ["name"] = songs.Key }, Component<SpriteRenderer>(new() { ["sprite"] = sprite, ["sortingOrder"] = -20 }));
    }

    private void AddChunkObjects(string track, string parentPath, ILookup<string, SongVariation> songsByObject)
    {
        var data = TrackData(track, SongPartCombineData.TrackMode.ChunkObject);
        data["chunkObjects"] = new JArray(songsByObject.Select(songs => $"{Root}/{parentPath}/{songs.Key}"));
        data["chunkGuids"] = new JArray(
            songsByObject.Select(static songs => new JObject { ["guids"] = new JArray(songs.Select(static song => $"{song.Id}")) }));
        _trackData.Add(data);
    }

    /// <summary>A kid with its avatar, which is the bare model: a controller or a navigation agent would write over the timeline.</summary>
    private JObject Kid(SongKid kid)
    {
        var path = $"{Root}/{SongActivitySceneManager.KidsGOName}/{kid.Role}";
        _targets[kid.Role] = path;
        if (kid.Gestures.Count > 0)
        {
            _targets[SongTimelineWriter.GestureTrackOf(kid)] = $"{path}/{kid.AvatarName}";
            _trackData.Add(TrackData(SongTimelineWriter.GestureTrackOf(kid), SongPartCombineData.TrackMode.DynamicAnimation, kid.Role));
        }

        var avatar = WithComponents(new JObject { ["name"] = kid.AvatarName, ["template"] = "Models/Kid" }, Component<Animator>());
        return WithComponents(Place(Group(kid.Role, [avatar, Shadow()]), kid.StageEntry), Component<Animator>());
    }

    private static JObject KidMapping(SongKid kid)
    {
        var mapping = new JObject { ["kidParentGO"] = $"{Root}/{SongActivitySceneManager.KidsGOName}/{kid.Role}" };
        if (kid.Entry.Find("changes") is not { } changes)
            return mapping;
        if (!Enum.TryParse<KidMappingData.KidOutfitData>(changes.Text, out _))
            throw changes.Fault($"\"{changes.Text}\" is no part of an outfit");
        mapping["kidOutfitDataToOverride"] = changes.Text;
        if (kid.Entry.Find("outfit") is { } outfit)
        {
            var key = Enum.TryParse<Outfits>(outfit.Text, out var known) ? known : throw outfit.Fault($"there is no outfit \"{outfit.Text}\"");
            mapping["kidOutfitMode"] = nameof(KidMappingData.OutfitMode.PresetPerSong);
            mapping["songCustomOutfitAssetKey"] = $"{typeof(Outfits).FullName}.{key}";
        }
        else
        {
            mapping["kidOutfitMode"] = nameof(KidMappingData.OutfitMode.DynamicPerVerse);
            mapping["verseOutfitTag"] = SongItemWriter.OutfitTag;
        }

        return mapping;
    }

    private JObject Musician(SheetEntry musician)
    {
        _targets[musician.Text] = $"{Root}/{BandName}/{musician.Text}";
        var sceneObject = new JObject { ["name"] = musician.Text, ["template"] = $"Models/{musician.Text}", ["children"] = new JArray(Shadow()) };
        foreach (var holds in musician.Entries("holds"))
            AddInstrument(sceneObject, musician, holds);
        return WithComponents(Place(sceneObject, musician), Component<Animator>());
    }

    /// <summary>Puts an instrument into a musician's hand. A song may replace it by another one, which is a chunk object like the backdrop.</summary>
    private void AddInstrument(JObject sceneObject, SheetEntry musician, SheetEntry holds)
    {
        var (jointName, instrument) = holds.Pair();
        var joint = library.Rig(musician.Text).Joints.FirstOrDefault(joint => joint.Name == jointName)
            ?? throw holds.Fault($"there is no joint \"{jointName}\"");
        var templates = song.Sheet.Songs.Select(TemplateIn).Distinct().ToList();
        foreach (var template in templates)
            ChildrenAt(sceneObject, joint.Path).Add(new JObject { ["name"] = PathHelper.GetFileName(template), ["template"] = template });
        if (templates.Count > 1)
        {
            var songsByName = song.Sheet.Songs.ToLookup(variation => PathHelper.GetFileName(TemplateIn(variation)));
            AddChunkObjects(SongTimelineWriter.InstrumentTrackOf(musician), $"{BandName}/{musician.Text}/{joint.Path}", songsByName);
        }

        string TemplateIn(SongVariation variation) => variation.Entry.Find(musician.Text)?.Text ?? InstrumentFolder + instrument;
    }
}
