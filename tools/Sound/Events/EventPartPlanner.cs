/*
 * Turns one event into its planned parts: each part holds cues, and each cue holds the choices
 * among which parameter values decide. `Plan` is the entry, called by `EventPlanner` for events
 * that neither play a song nor are silent, and the first source that applies wins. Parameters are
 * stored as indices into the event's own parameter list, so names are resolved here and an unknown
 * one ends in a `FormatException`, which `EventPlanner` rethrows with the file and line of the
 * definition. Sounds stay plain text such as "coin +4" or "boy: Yummy!", which `EventBuilder`
 * parses later.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using GameEngine;
using Tech.General;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Chooses the sounds of events from their hand-written definitions, or else from the tutor's lines, or else by the sound rules.</summary>
internal sealed partial class EventPartPlanner(AudioTable table, SoundRuleCatalog rules, TutorLineCatalog lines)
{
    /// <summary>The index of a parameter; -1 without a name.</summary>
    public static int IndexOfParameter(IReadOnlyList<SoundParameter> parameters, string? name)
    {
        if (name == null)
            return -1;
        var index = FindParameter(parameters, parameter => parameter.Name == name);
        return index >= 0 ? index : throw new FormatException($"the event has no parameter \"{name}\"");
    }

    public IReadOnlyList<PlannedPart> Plan(AudioEvent audioEvent, JsonNode? definition)
    {
        var parameters = table.ParametersOf(audioEvent.Path);
        // The order of these checks decides when a definition has several of the keys: "parts",
        // "layers", "sounds", then "sound". A definition with none of them, for example only "db",
        // still gets its sound from a tutor's line or the rules.
        if (definition?["parts"] is JsonArray parts)
            return parts.Select(part => ReadPart(parameters, part!)).ToArray();
        if (definition?["layers"] is JsonObject layers)
            return [new PlannedPart(layers.Select(layer => ReadLayer(parameters, layer.Key, layer.Value!)).ToArray())];
        if (definition?["sounds"] is JsonObject sounds)
            return [new PlannedPart([ReadChoices(parameters, definition, sounds)])];
        if (definition.Text("sound") is { } sound)
            return [new PlannedPart([SingleSound(sound)])];
        var line = audioEvent.Group == "voice" ? lines.Find(audioEvent.Banks[0], audioEvent.Name) : null;
        return [new PlannedPart([line != null ? ResolveGender(line, parameters) : ApplyRules(audioEvent, parameters)])];
    }

    /// <summary>The index of the first parameter that meets a condition; -1 if there is none.</summary>
    private static int FindParameter(IReadOnlyList<SoundParameter> parameters, Predicate<SoundParameter> condition) =>
        parameters.ToList().FindIndex(condition);

    private static PlannedPart ReadPart(IReadOnlyList<SoundParameter> parameters, JsonNode part)
    {
        // A part with neither key has no cues and is a silent stretch. `EventBuilder` gives it the
        // length in "seconds", or a single frame if that is 0.
        PlannedCue[] cues = part["sounds"] is JsonObject sounds ? [ReadChoices(parameters, part, sounds)]
            : part.Text("sound") is { } sound ? [SingleSound(sound)]
            : [];
        return new PlannedPart(cues, ReadCondition(parameters, part.Text("again")), part.Number("seconds"));
    }

    /// <summary>
    /// The key of a layer is the parameter's name and its value the sound. The layers become cues
    /// of one part, whereas "sounds" become choices within one cue.
    /// </summary>
    private static PlannedCue ReadLayer(IReadOnlyList<SoundParameter> parameters, string parameter, JsonNode sound) =>
        SingleSound(sound.GetValue<string>()) with { LayerParameter = IndexOfParameter(parameters, parameter) };

    private static PlannedCue SingleSound(string sound) => new() { Choices = [new PlannedChoice(sound)] };

    private static BankCondition? ReadCondition(IReadOnlyList<SoundParameter> parameters, string? text)
    {
        if (text == null)
            return null;
        // The blanks around the equals sign are required: "Gender = 1" splits into two pieces, but
        // "Gender=1" stays one and is rejected.
        return text.Split(" = ") is [var parameter, var value]
            ? new BankCondition(IndexOfParameter(parameters, parameter), ParseValue(value))
            : throw new FormatException($"the condition \"{text}\" is not like \"Parameter = 1\"");
    }

    /// <summary>Reads "pick", which names one or more parameters, and "sounds", whose keys are their values.</summary>
    private static PlannedCue ReadChoices(IReadOnlyList<SoundParameter> parameters, JsonNode definition, JsonObject sounds)
    {
        string[] names = definition["pick"] is JsonArray several
            ? [.. several.Select(static name => name!.GetValue<string>())]
            : [definition.Text("pick") ?? throw new FormatException("\"sounds\" needs a \"pick\", which names the parameter that chooses one")];
        // A key lists its values in the order of the names in "pick": with two names, "1,0" means
        // 1 for the first and 0 for the second.
        var choices = sounds.Select(static sound => new PlannedChoice(sound.Value!.GetValue<string>(), [.. sound.Key.Split(',').Select(ParseValue)]));
        return new PlannedCue { PickParameters = names.Select(name => IndexOfParameter(parameters, name)).ToArray(), Choices = Sort(choices) };
    }

    /// <summary>
    /// The invariant culture keeps "0.5" from being read differently on a machine that uses a
    /// decimal comma.
    /// </summary>
    private static float ParseValue(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>Resolves lines such as "Say hello to {him|her}.", which depend on the gender of the child.</summary>
    private static PlannedCue ResolveGender(TutorLine line, IReadOnlyList<SoundParameter> parameters)
    {
        if (!GenderedWord().IsMatch(line.Sound))
            return SingleSound(line.Sound);
        var gender = FindParameter(parameters, static parameter => parameter.Name == "Gender");
        if (gender < 0)
            throw new ContentException("the event of this line cannot choose between a boy and a girl: write one text for both", line.File, line.Number);
        var boyLine = GenderedWord().Replace(line.Sound, "$1");
        var girlLine = GenderedWord().Replace(line.Sound, "$2");
        // The values are already ascending, so this cue does not need `Sort`.
        return new PlannedCue { PickParameters = [gender], Choices = [new PlannedChoice(boyLine, 0), new PlannedChoice(girlLine, 1)] };
    }

    /// <summary>Finds the effect for an event by the rules. If animations select variants of the event, each variant gets an effect of its own.</summary>
    private PlannedCue ApplyRules(AudioEvent audioEvent, IReadOnlyList<SoundParameter> parameters)
    {
        var folder = PathHelper.GetFileName(audioEvent.Folder);
        // Without a fitting rule this is an empty string, which `EventPlan.LacksSound` reports.
        var sound = Transpose(rules.FindEffect(audioEvent.Name, audioEvent.Use, folder), audioEvent.Path);
        var variantParameter = FindParameter(parameters, parameter => table.AnimationVariants.Contains(parameter.Name));
        if (variantParameter < 0)
            return SingleSound(sound);
        // The interval is seeded with the variant's first animation event rather than the path of
        // the sound event.
        var variants = table.AnimationVariants[parameters[variantParameter].Name]
            .Select(variant => new PlannedChoice(Transpose(rules.FindEffect(variant.AnimationEvents), variant.AnimationEvents[0]), variant.Value)).ToList();
        // Until an animation sets the parameter, it is 0.
        if (variants.TrueForAll(static variant => variant.Values[0] > 0))
            variants.Add(new PlannedChoice(sound.Length > 0 ? sound : variants[0].Sound, 0));
        return new PlannedCue { PickParameters = [variantParameter], Choices = Sort(variants) };
    }

    /// <summary>Transposes an effect by an interval that depends on the name, so that similar events sound different.</summary>
    private static string Transpose(string? effect, string name)
    {
        // Text with a colon is a spoken line, where an interval at the end would be read as part
        // of the words.
        if (effect == null || effect.Contains(':'))
            return effect ?? "";
        int[] semitones = [-5, -3, 0, 2, 4];
        // The format writes a sign even for zero, as in "coin +0", because
        // `EventBuilder.ParseEffect` recognises an interval only by its sign.
        return $"{effect} {semitones[new SeededRandom(name).NextIndex(semitones.Length)]:+0;-0;+0}";
    }

    private static PlannedChoice[] Sort(IEnumerable<PlannedChoice> choices)
    {
        // Arrays have no default order, so `OrderBy` needs this comparer. It compares value by
        // value: [0, 1] comes before [1, 0].
        var byValues = Comparer<float[]>.Create(static (first, second) => first.AsSpan().SequenceCompareTo(second));
        return [.. choices.OrderBy(static choice => choice.Values, byValues)];
    }

    /// <summary>
    /// Neither group can run past a closing brace, so several pairs in one line are replaced
    /// separately. Either word may be empty.
    /// </summary>
    [GeneratedRegex(@"\{([^|}]*)\|([^}]*)\}")]
    private static partial Regex GenderedWord();
}
