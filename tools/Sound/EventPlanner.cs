/*
 * Builds one EventPlan for each event of the audio table, all of them in the constructor. The
 * handwritten entries are read first, from every file, because one entry may borrow another
 * through "like". For each event, Plan then settles score, bus, loop, distances and silence, and
 * asks Parts for sounds only if no song, slot or bus effect takes their place. A handwritten value
 * goes before a derived one, except that a written score forces the music bus. Mistakes in the
 * content end as a ContentException, and sounds that nobody found stay as empty names that mark
 * the plan as forgotten.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Decides how every event sounds: first by the facts of the table, then by the rules, and last by what was written by hand.</summary>
public sealed class EventPlanner
{
    /// <summary>
    /// Each file here is an object that maps event paths to their handwritten settings.
    /// </summary>
    private const string Folder = "sounds/events";

    /// <summary>What answers a touch is heard this far, since children tap from ten metres away.</summary>
    private const float ReactionReach = 30;

    private const float FarAway = 10_000;

    private static readonly string[] WorldFolders = ["sfx/Ambience", "sfx/World/NPC"];
    /// <summary>
    /// Name prefixes, case-sensitive, that put an event on the world bus; they count only directly
    /// in the folder sfx/World.
    /// </summary>
    private static readonly string[] WorldNames = ["sfx_IW_", "Bulldog", "Mole", "TeslaCoils", "sfx_WorldGlobe", "sfx_RadarTower"];

    private readonly AudioTable _table;
    private readonly SoundRuleCatalog _rules;
    private readonly MixSettings _mix;
    private readonly TutorLineCatalog _lines;
    private readonly SongCatalog _songs;
    /// <summary>
    /// Keyed by event path without regard to case; the file is kept for error messages.
    /// </summary>
    private readonly Dictionary<string, (string File, JsonNode Hand)> _hands = new(StringComparer.OrdinalIgnoreCase);

    public EventPlanner(SoundSources sources, AudioTable table, MixSettings mix, SongCatalog songs)
    {
        _table = table;
        _mix = mix;
        _songs = songs;
        _rules = new SoundRuleCatalog(sources);
        _lines = new TutorLineCatalog(sources);
        foreach (var file in sources.List(Folder))
            ReadHands(file, sources.Json(file));
        // Has to come last: Plan reads all the fields above, and "like" needs the complete set of
        // hands.
        Plans = table.Events.Select(described => Plan(described)).ToArray();
    }

    public IReadOnlyList<EventPlan> Plans { get; }

    private static bool IsArea(AudioEvent described) => described.Use.StartsWith("ambience of", StringComparison.Ordinal);

    private void ReadHands(string file, JsonObject hands)
    {
        foreach (var (path, hand) in hands)
        {
            // A path may have one entry across all files, since a second would make the result
            // depend on the order of reading.
            if (!_hands.TryAdd(path, (file, hand!)))
                throw new ContentException($"{path} stands in {_hands[path].File} too", file);
            // Catches misspelled paths, which would otherwise be ignored without a word.
            if (!_table.Events.Any(known => known.Path.Equals(path, StringComparison.OrdinalIgnoreCase)))
                throw new ContentException($"there is no event {path}", file);
        }
    }

    private EventPlan Plan(AudioEvent described)
    {
        // Without an entry both are null, and the settings below fall back to derived values.
        var (file, hand) = _hands.GetValueOrDefault(described.Path);
        try
        {
            // "like" swaps in the other entry as a whole, so settings beside it do not count. It
            // is followed for one step only: a "like" in the borrowed entry is not read.
            return Plan(described, hand.Text("like") is { } other ? _hands[other].Hand : hand);
        }
        catch (Exception exception) when (exception is not ContentException)
        {
            // Unknown names, buses or numbers surface as various exceptions; here they gain the
            // event's path and the file. A ContentException passes unchanged.
            throw new ContentException($"{described.Path}: {exception.Message}", file);
        }
    }

    private EventPlan Plan(AudioEvent described, JsonNode? hand)
    {
        var parameters = _table.ParametersOf(described.Path);
        var score = Score(described.Path);
        var way = score != null ? BusKind.Music : Way(described, hand.Text("bus"));
        // A tune is composed only for music without any handwritten entry; once there is an entry,
        // the sounds come from Parts.
        var song = score ?? (way == BusKind.Music && hand == null ? TuneComposer.Compose(described) : null);
        var holds = Holds(hand?["holds"]);
        var loops = hand?["loop"]?.GetValue<bool>() ?? described.Playback == "loop";
        var (isPlaced, from, to) = Place(described, parameters, hand.Numbers("range"));
        // Idle events that do not loop rest 8 to 20. With a single number the first and last item
        // are the same, so both limits are equal.
        var rest = hand.Numbers("rest") ?? (described.Name.Contains("_idle", StringComparison.OrdinalIgnoreCase) && !loops ? [8, 20] : [0]);
        var hasSlot = hand?["slot"]?.GetValue<bool>() ?? described.Name.EndsWith("ProgrammerSound", StringComparison.Ordinal);
        var parts = song != null || hasSlot || holds != BusEffects.None ? [] : Parts(described, parameters, hand, loops);
        // One empty choice is enough, even if the other choices have sounds.
        var isForgotten = parts.Any(static part => part.Cues.Any(static cue => cue.Choices.Any(static choice => choice.Sound.Length == 0)));
        return new EventPlan
        {
            Event = described,
            Loops = loops,
            Song = song,
            Parts = parts,
            IsForgotten = isForgotten,
            Loudness = Kind(described, way, loops, song) + hand.Number("db"),
            Shape = new BankEvent
            {
                Id = described.Id,
                Path = "event:/" + described.Path,
                Bus = way,
                BusEffects = holds,
                HasSlot = hasSlot,
                Is3D = isPlaced,
                MinimumDistance = from,
                MaximumDistance = to,
                Fade = (float)hand.Number("fade", song != null ? 0.8 : loops && holds == BusEffects.None ? 0.6 : 0),
                RestFrom = (float)rest[0],
                RestTo = (float)rest[^1],
                Varies = hand?["varies"]?.GetValue<bool>() ?? (way is BusKind.World && !loops),
                GainParameter = Index(parameters, hand.Text("gain")),
                PitchParameter = Index(parameters, hand.Text("pitch")),
                Parameters = parameters,
            },
        };
    }

    /// <summary>What somebody wrote for the event, with all the markers that the program waits for.</summary>
    private Song? Score(string path)
    {
        // A song must reach each marker that the table lists for the event. If the table has
        // "verse" and "end" and the song marks only "end", this fails and names "verse". Without a
        // song the result is null.
        var song = _songs.Find(path);
        var marks = song?.Parts.SelectMany(static part => part.Marks).Select(static mark => mark.Name);
        return marks == null || _table.MarkersOf(path).Except(marks).FirstOrDefault() is not { } missing
            ? song
            : throw new ContentException($"the song {path} never reaches the marker \"{missing}\"");
    }

    /// <summary>
    /// Picks the loudness from the mix settings by bus; Plan adds the handwritten "db" to it. Loops
    /// outside the ambience folders count as effects.
    /// </summary>
    private double Kind(AudioEvent described, BusKind way, bool loops, Song? song) => way switch
    {
        BusKind.Voice => _mix["voice"],
        BusKind.Music => _mix[song is { IsSung: true } || described.Folder == "bgm/Songs" ? "song" : "music"],
        _ => _mix[loops && described.Folder.StartsWith("sfx/Ambience", StringComparison.Ordinal) ? "ambience" : "effects"],
    };

    private static BusKind Way(AudioEvent described, string? bus)
    {
        if (bus != null)
            return Enum.Parse<BusKind>(bus, ignoreCase: true);
        // Any group other than effects and music is taken as voice.
        if (described.Group != "effects")
            return described.Group == "music" ? BusKind.Music : BusKind.Voice;
        var isWorld = WorldFolders.Any(folder => described.Folder.StartsWith(folder, StringComparison.Ordinal))
            || (described.Folder == "sfx/World" && WorldNames.Any(name => described.Name.StartsWith(name, StringComparison.Ordinal)));
        return isWorld ? BusKind.World : BusKind.Effects;
    }

    /// <summary>
    /// Collects the bus effects of a control event as flags. A missing entry gives None, and Plan
    /// then goes on to look for sounds.
    /// </summary>
    private static BusEffects Holds(JsonNode? hand)
    {
        var holds = BusEffects.None;
        foreach (var (bus, effect) in hand as JsonObject ?? [])
        {
            // The bus number serves as the bit position, so a bus with the value 2 sets 1 << 2 =
            // 4. BusKind and the mute flags of BusEffects must therefore stay in step.
            holds |= (bus, effect!.GetValue<string>()) switch
            {
                ("all", "silent at once") => BusEffects.MuteAll | BusEffects.MuteImmediately,
                ("reverb", "open") => BusEffects.Reverb,
                ("music", "low") => BusEffects.DuckMusic,
                (_, "silent") => (BusEffects)(1 << (int)Enum.Parse<BusKind>(bus, ignoreCase: true)),
                _ => throw new FormatException($"\"{bus}\" cannot be \"{effect}\""),
            };
        }

        return holds;
    }

    private static (bool IsPlaced, float From, float To) Place(AudioEvent described, IReadOnlyList<SoundParameter> parameters, double[]? hand)
    {
        // Two numbers place the event between these distances; any other count, such as an empty
        // list, makes it unplaced.
        if (hand != null)
            return hand.Length == 2 ? (true, (float)hand[0], (float)hand[1]) : (false, 0, 0);
        if (IsArea(described))
            return (true, FarAway, FarAway);
        // The folder decides only when the table says nothing about space; any other stated value
        // means unplaced.
        var isPlaced = described.Space is "3D" or "mixed"
            || (described.Space == null && described.Folder.Split('/') is ["sfx", "Character" or "Ambience" or "World", ..]);
        if (!isPlaced)
            return (false, 0, 0);
        // The range follows the distance parameter: a maximum of 15 gives 5 to 30. Without that
        // parameter it is 4 to 30. A reaction then replaces the far limit.
        var distance = parameters.FirstOrDefault(static parameter => parameter.Type == SoundParameterType.AUTOMATIC_DISTANCE);
        var (from, to) = distance == null ? (4, 30) : (distance.Maximum / 3, distance.Maximum * 2);
        if (described.Name.EndsWith("_reaction", StringComparison.OrdinalIgnoreCase))
            to = ReactionReach;
        return (true, from, to);
    }

    /// <summary>
    /// No name gives -1, meaning no parameter, while a name that the event lacks is an error. The
    /// comparison is case-sensitive.
    /// </summary>
    private static int Index(IReadOnlyList<SoundParameter> parameters, string? name)
    {
        if (name == null)
            return -1;
        for (var i = 0; i < parameters.Count; i++)
        {
            if (parameters[i].Name == name)
                return i;
        }

        throw new FormatException($"the event has no parameter \"{name}\"");
    }

    /// <summary>
    /// The first source that exists wins: "parts", "layers", "sounds", "sound", then the tutor
    /// lines for voices, and last the rules. Forms like "{him|her}" are resolved only for a "sound"
    /// or a tutor line.
    /// </summary>
    private IReadOnlyList<PlannedPart> Parts(AudioEvent described, IReadOnlyList<SoundParameter> parameters, JsonNode? hand, bool loops)
    {
        if (hand?["parts"] is JsonArray parts)
            return parts
                .Select(part => new PlannedPart([Cue(part!)], Condition(parameters, part.Text("again")), part.Number("seconds")))
                .ToArray();
        // The layers sound within one part, each cue tied to the parameter that its key names.
        if (hand?["layers"] is JsonObject layers)
            return [new PlannedPart(layers.Select(layer => Simple(layer.Value!.GetValue<string>()) with { Layer = Index(parameters, layer.Key) }).ToArray())];
        if (hand?["sounds"] is JsonObject sounds)
            return [new PlannedPart([Picked(parameters, hand, sounds)])];
        var written = hand.Text("sound") ?? (described.Group == "voice" ? _lines.Find(described.Banks[0], described.Name) : null);
        return [new PlannedPart([written != null ? Spoken(written, parameters) : ByRule(described, parameters)])];

        PlannedCue Cue(JsonNode part) => part["sounds"] is JsonObject choices ? Picked(parameters, part, choices) : Simple(part.Text("sound")!);
    }

    private static PlannedCue Simple(string sound) => new() { Choices = [([], sound)] };

    private static BankCondition? Condition(IReadOnlyList<SoundParameter> parameters, string? text)
    {
        if (text == null)
            return null;
        // "Mood = 2" becomes the index of the parameter Mood and the value 2. The blanks around
        // the equals sign are required.
        var pieces = text.Split(" = ");
        return new BankCondition(Index(parameters, pieces[0]), float.Parse(pieces[1], CultureInfo.InvariantCulture));
    }

    private static PlannedCue Picked(IReadOnlyList<SoundParameter> parameters, JsonNode hand, JsonObject sounds)
    {
        // "pick" is one name or a list. A key holds one value for each name, in the same order:
        // with two names, "1,0" means 1 for the first and 0 for the second.
        var names = hand["pick"] is JsonArray several ? several.Select(static name => name!.GetValue<string>()).ToArray() : [hand.Text("pick")!];
        return new PlannedCue
        {
            Pick = names.Select(name => Index(parameters, name)).ToArray(),
            Choices = Sorted(sounds.Select(static sound => (
                sound.Key.Split(',').Select(static value => float.Parse(value, CultureInfo.InvariantCulture)).ToArray(),
                sound.Value!.GetValue<string>()))),
        };
    }

    /// <summary>"{him|her}" follows the gender of the child.</summary>
    private static PlannedCue Spoken(string line, IReadOnlyList<SoundParameter> parameters)
    {
        if (!line.Contains('{'))
            return Simple(line);
        // Without a Gender parameter the first form is spoken; with it, 0 picks the first form and
        // 1 the second.
        var gender = parameters.ToList().FindIndex(static parameter => parameter.Name == "Gender");
        return gender < 0
            ? Simple(Chosen(line, 0))
            : new PlannedCue { Pick = [gender], Choices = [([0], Chosen(line, 0)), ([1], Chosen(line, 1))] };
    }

    /// <summary>
    /// Group 0 is the whole match, hence the 1 added: gender 1 turns "{him|her}" into "her".
    /// </summary>
    private static string Chosen(string line, int gender) =>
        Regex.Replace(line, @"\{([^|}]*)\|([^}]*)\}", match => match.Groups[gender + 1].Value);

    /// <summary>The rules' sound for the event, or one for each variant that animations ask for.</summary>
    private PlannedCue ByRule(AudioEvent described, IReadOnlyList<SoundParameter> parameters)
    {
        // The last piece of the folder; without a slash LastIndexOf gives -1, and the whole name
        // remains.
        var folder = described.Folder[(described.Folder.LastIndexOf('/') + 1)..];
        var own = Shifted(_rules.Find(described.Name, described.Use, folder), described.Path);
        // The first parameter with cues in the table decides, and later ones are not looked at.
        for (var i = 0; i < parameters.Count; i++)
        {
            if (!_table.Cues.Contains(parameters[i].Name))
                continue;
            var choices = _table.Cues[parameters[i].Name]
                .Select(cue => (new[] { cue.Value }, Shifted(_rules.Find(cue.Names), cue.Names[0]))).ToList();
            // If the cues start above 0, say at 1 and 2, the value 0 gets a choice too: the
            // event's own sound or, failing that, that of the first cue.
            if (choices.TrueForAll(static choice => choice.Item1[0] > 0))
                choices.Add(([0], own.Length > 0 ? own : choices[0].Item2));
            return new PlannedCue { Pick = [i], Choices = Sorted(choices) };
        }

        return Simple(own);
    }

    /// <summary>Transposes an effect by an amount derived from the name, so that similar events sound different.</summary>
    private static string Shifted(string? sound, string name)
    {
        // No sound becomes an empty name, which marks the event as forgotten. A colon means a
        // spoken line, where an added number would become part of the text.
        if (sound == null || sound.Contains(':'))
            return sound ?? "";
        // The name seeds the choice, so an event keeps its step from run to run. The format writes
        // a sign even for zero, as in "coin +0", because EventBuilder recognizes a shift by its
        // sign.
        int[] steps = [-5, -3, 0, 2, 4];
        return $"{sound} {steps[new SeededRandom(name).Below(steps.Length)]:+0;-0;+0}";
    }

    /// <summary>
    /// Arrays have no order of their own, so values are compared item by item: [0, 1] comes before
    /// [1, 0]. The order in which choices were written thus makes no difference unless their values
    /// are equal.
    /// </summary>
    private static (float[] Values, string Sound)[] Sorted(IEnumerable<(float[] Values, string Sound)> choices) =>
        [.. choices.OrderBy(static choice => choice.Values, Comparer<float[]>.Create(static (one, two) => one.AsSpan().SequenceCompareTo(two)))];
}
