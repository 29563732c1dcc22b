/*
 * Builds the document of one show from a sheet in three passes: physicals, variables, then cues
 * with their actions. The order matters, because actions look up their targets and parents among
 * the physicals already added. All passes fill the same document, which is created with the
 * builder, so an instance serves for a single call of Build. Blocks reserved for another show are
 * skipped, and a line that does not fit throws a fault that points to it.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Songs.Shows;
using Client.Activities.Songs.Shows.Documents;
using Client.Activities.Songs.Shows.Scripts;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.FMOD;
using Tech.General;
using WrenfoldTools.Animators;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Songs;

/// <summary>Turns the physicals, variables and cues of a sheet into the song document of one show.</summary>
/// <remarks>content/songs/SHOWS.md describes the lines.</remarks>
internal sealed class SongDocumentBuilder(SongSheet sheet, Song score, string show, Rig kidRig)
{
    /// <summary>
    /// SongDocumentStep also looks for this name, to pick the sheets that get documents.
    /// </summary>
    public const string CueLine = "cue";

    private const string ScriptLine = "script";
    private const string OnlyLine = "only";

    /// <summary>The clock of a show runs a little slow, so it may never reach a cue that lies nearer to the end of its section.</summary>
    private const double SectionEndSeconds = 0.5;

    private readonly SongsDocument _document = SongsDocument.Create(show, $"Activities/Songs/{sheet.Type}", MusicOf(score));

    public SongsDocument Build()
    {
        // Each node is added before the next line is read, which lets PhysicalOf notice a name
        // that is listed twice.
        foreach (var line in Blocks("physicals").SelectMany(static block => block.Inside).Where(static line => line.Name != OnlyLine))
            _document.Physicals.Nodes.Add(PhysicalOf(line));
        foreach (var line in Blocks("variables").SelectMany(static block => block.Inside).Where(static line => line.Name != OnlyLine))
            _document.Variables.Add(new VariableNode(line.Name, line.ParseWord<VariableNodeSupportType>(line.Text)));
        foreach (var cue in Blocks(CueLine))
            _document.Sequence.Groups.Add(GroupOf(cue));
        // Validate returns null for a complete document; any other text is reported at the sheet's
        // "score" line.
        return _document.Validate() is { } missing ? throw sheet.Root.Require("score").Fault(missing) : _document;
    }

    /// <summary>
    /// Looks up the music by the score's name: "bgm_farm" is sought as "bgm_farm" under
    /// "Client.FMOD.Banks.farm.". The result is null if nothing matches.
    /// </summary>
    private static object? MusicOf(Song score) =>
        AssemblyUtil.GetChildObjectsOf(typeof(SongsDocument), $"Client.FMOD.Banks.{score.Name.Replace("bgm_", "")}.", score.Name).FirstOrDefault();

    /// <summary>The blocks of a name that are not reserved for another show.</summary>
    private IEnumerable<SheetEntry> Blocks(string name) => sheet.Root.Entries(name).Where(block => (block.Find(OnlyLine)?.Text ?? show) == show);

    /// <summary>
    /// The show is part of the name, so the same line gets a different id in each show. Cues and
    /// actions pass their line numbers, so inserting a line above them changes their ids.
    /// </summary>
    private Guid IdOf(string name) => NameGuid.From($"Songs/{show}/{name}");

    /// <summary>
    /// The cells are type, asset and animator controller; the last two may be missing and then
    /// become empty text.
    /// </summary>
    private PhysicalNode PhysicalOf(SheetEntry line)
    {
        var cells = line.Cells();
        var type = line.ParseWord<PhysicalNodeType>(cells.FirstOrDefault(""));
        // A student's cell is used as it stands, while other types take a key below the common
        // root.
        var asset = cells.Length < 2 ? "" : type == PhysicalNodeType.Student ? cells[1] : KeyTable.Root + cells[1];
        var node = new PhysicalNode(IdOf(line.Name), line.Name, type, asset, cells.Length < 3 ? "" : KeyTable.Root + cells[2]);
        // An asset name with variables in it is not complete yet, so only fixed names are looked
        // up here.
        if (asset != "" && !VariableNode.ContainsEnclosedVariables(asset) && node.Object == null)
            throw line.Fault($"there is no \"{asset}\"");
        if (node.AnimatorController is { Length: > 0 } controller && AssemblyUtil.EnumParseOrNull(typeof(SongsDocument), controller) == null)
            throw line.Fault($"there is no \"{controller}\"");
        return _document.Physicals.GetNode(line.Name) == null ? node : throw line.Fault($"\"{line.Name}\" is listed twice");
    }

    private SequenceGroup GroupOf(SheetEntry cue)
    {
        // Without a third cell the group repeats; "once" turns that off, and any other or further
        // cell is a fault.
        if (cue.Cells() is not [var marker, var moment, .. var rest] || rest is not ([] or ["once"]))
            throw cue.Fault("a cue is \"cue  MARKER  BAR.BEAT\", perhaps followed by \"once\"");
        // Parsed only to report errors at build time; the group stores the text itself.
        var script = string.Join('\n', cue.All(ScriptLine));
        if (MiniScript.Create(script, out var error) == null)
            throw cue.Require(ScriptLine).Fault(error!);
        var time = SongsTimeline.ToNotation(SecondsOf(cue, marker, moment));
        var group = new SequenceGroup(IdOf($"cue {cue.Line}"), moment, FMODEvent.RawMarkerNameToSafe(marker), time, repeat: rest is [], script);
        // Each remaining line is an action, and its name is the physical that it acts on.
        foreach (var line in cue.Inside.Where(static line => line.Name is not (ScriptLine or OnlyLine)))
        {
            var target = PhysicalNamed(line, line.Name);
            group.Nodes.Add(new SequenceNode(IdOf($"action {line.Line}"), group.Id, target.Id, ActionOf(line, target)));
        }

        return group;
    }

    /// <param name="moment">Bar and beat from 1, counted from the marker.</param>
    private double SecondsOf(SheetEntry cue, string marker, string moment)
    {
        // Exactly one dot is allowed, so a beat cannot have a decimal part: "2.1.5" is a fault.
        if (moment.Split('.') is not [var bar, var beat])
            throw cue.Fault($"\"{moment}\" is not BAR.BEAT");
        // With 4 beats to the bar and 0.5 s to the beat, "2.3" gives ((2 - 1) * 4 + 3 - 1) * 0.5 =
        // 3 s.
        var seconds = ((cue.ParseNumber(bar) - 1) * score.BeatsPerBar + cue.ParseNumber(beat) - 1) * score.BeatSeconds;
        var length = ScoreSections.ShortestSeconds(score, marker) ?? throw cue.Fault($"the score has no mark \"{marker}\"");
        // A section of 8 s takes cues up to and including 7.5 s.
        return seconds <= length - SectionEndSeconds ? seconds : throw cue.Fault($"{moment} is in or after the last {SectionEndSeconds} s of \"{marker}\"");
    }

    /// <summary>
    /// Finds only physicals of this show, so a cue cannot use one from a block reserved for another
    /// show.
    /// </summary>
    private PhysicalNode PhysicalNamed(SheetEntry line, string name) =>
        _document.Physicals.GetNode(name) ?? throw line.Fault($"there is no physical \"{name}\"");

    /// <summary>
    /// The first cell is the action's type, which the target's type must support; the others become
    /// its parameter.
    /// </summary>
    private ActionNode ActionOf(SheetEntry line, PhysicalNode target)
    {
        var cells = line.Cells();
        var type = line.ParseWord<ActionNodeType>(cells.FirstOrDefault(""));
        if (!PhysicalActionMap.IsSupported(target.Type, type))
            throw line.Fault($"a physical of type {target.Type} does not support {type}");
        return new ActionNode(type, ParamOf(line, type, cells[1..]));
    }

    /// <summary>
    /// Type and number of cells are matched together, so a missing cell ends in the fault at the
    /// bottom. Actions without a parameter give null. A parent is stored by id and must itself be a
    /// listed physical; SetFloat passes its value on as text, without parsing it.
    /// </summary>
    private JObject? ParamOf(SheetEntry line, ActionNodeType type, string[] cells) => (type, cells) switch
    {
        (ActionNodeType.SetParent, [var parent, .. var bone]) => new JObject
        {
            [ActionNode.ParamParentKey] = PhysicalNamed(line, parent).Id.ToString(),
            [ActionNode.ParamBoneKey] = bone is [var joint] ? BonePath(joint) : ActionNode.DefaultBoneName,
        },
        (ActionNodeType.SetPosition or ActionNodeType.SetRotation or ActionNodeType.SetScale, [var x, var y, var z]) =>
            ActionNode.Vector3ToObject(new Vector3(line.ParseNumber(x), line.ParseNumber(y), line.ParseNumber(z))),
        (ActionNodeType.PushAnimatorController, [var key]) => ActionNode.StudentACNameToObject(KeyTable.Root + key),
        (ActionNodeType.PlayAnimation, [var state]) => ActionNode.AnimationNameToObject(state),
        (ActionNodeType.SetShoot, [var shot]) => new JObject { [ActionNode.ParamAnimationKey] = shot, [ActionNode.ParamValueKey] = bool.FalseString },
        (ActionNodeType.SetBool, [var key, "true" or "false"]) => ActionNode.CreateSetBoolParam(MusicParameter(line, key), cells[1] == "true"),
        (ActionNodeType.SetFloat, [var key, var value]) => ActionNode.CreateSetFloatParam(MusicParameter(line, key), value),
        (ActionNodeType.SetSing, [var item]) => new JObject { [ActionNode.ParamSingKey] = item },
        (ActionNodeType.Load or ActionNodeType.Instantiate or ActionNodeType.Destroy or ActionNodeType.PopAnimatorController
            or ActionNodeType.StopBand or ActionNodeType.CloseCurtains, []) => null,
        _ => throw line.Fault($"these cells do not fit {type}; put two blanks between cells"),
    };

    /// <summary>The path of a kid's joint for its short name, such as "head"; any other text is a path already.</summary>
    private string BonePath(string bone) => kidRig.Joints.FirstOrDefault(joint => joint.Name == bone)?.Path ?? bone;

    /// <summary>
    /// Returns the name unchanged once the document's parameters are seen to contain it, so a
    /// misspelt name stops the build.
    /// </summary>
    private string MusicParameter(SheetEntry line, string name) =>
        _document.FMODParameters.Contains(name) ? name : throw line.Fault($"the music has no parameter \"{name}\"");
}
