/*
 * Holds the sound data as records that refer to each other by name: the Bank strings repeat a
 * bank's Key, and the Event strings name the class generated for a sound. EventsGenerator turns
 * the table into C#, either as loaded or with the lists that FMODBanksGenerator reads from the
 * banks. Describe flattens it to text, leaving out the C# names of parameters and markers.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using GameEngine;

namespace WrenfoldTools.Code;

/// <summary>A table of all sound events that have a key, with their parameters and markers, read from <c>audio.json</c> or the built banks.</summary>
public sealed record EventTable(
    string KeyNamespace, string MainBus, IReadOnlyList<EventTable.Bank> Banks, IReadOnlyList<EventTable.KeyEnumeration> Enumerations,
    IReadOnlyList<EventTable.SoundEvent> Events, IReadOnlyList<EventTable.ExtraEventClass> ExtraEventClasses,
    IReadOnlyList<EventTable.ParameterClass> ParameterClasses, IReadOnlyList<EventTable.MarkerEnumeration> MarkerEnumerations)
{
    /// <summary>Describes each key, sound, parameter and marker in a line of its own, so that two tables can be compared.</summary>
    public IEnumerable<string> Describe()
    {
        var keys = Enumerations.SelectMany(static type => type.Members.Select(member => $"{type.Bank}: the key {type.Type}.{member}"));
        var sounds = Events.SelectMany(static sound => sound.Keys.Zip(sound.Banks, (key, bank) => $"{bank}: the sound {sound.Id} of {key}"));
        // The cast to float lets a decimal match a widened float: 0.1 and 0.10000000149011612 both
        // print as 0.1.
        var parameters = ParameterClasses.SelectMany(static type => type.Parameters.Select(parameter => string.Create(
            CultureInfo.InvariantCulture,
            $"{type.Bank}: {type.Event} with the parameter \"{parameter.Key}\" "
            + $"from {(float)parameter.Min} to {(float)parameter.Max}, at first {(float)parameter.Default}")));
        var markers = MarkerEnumerations
            .SelectMany(static type => type.Members.Select(marker => $"{type.Bank}: {type.Event} with the marker \"{marker.Raw}\""));
        return keys.Concat(sounds).Concat(parameters).Concat(markers);
    }

    public sealed record Bank(string Key, string? Namespace, string? EventClass);

    public sealed record KeyEnumeration(string Type, string Bank, IReadOnlyList<string> Members);

    /// <summary>
    /// Keys and Banks run in parallel: Banks[i] is the bank of Keys[i]. Readers zip them, which
    /// silently drops the surplus of the longer list.
    /// </summary>
    public sealed record SoundEvent(string Path, IReadOnlyList<string> Keys, IReadOnlyList<string> Banks)
    {
        /// <summary>
        /// Comes from the lower-cased path unless an initializer sets it, as FMODBanksGenerator
        /// does. A with expression that changes Path keeps the old Id.
        /// </summary>
        public Guid Id { get; init; } = NameGuid.From(Path.ToLowerInvariant());
    }

    public sealed record ExtraEventClass(string Bank, string Event);

    public sealed record ParameterClass(string Bank, string Event, IReadOnlyList<EventParameter> Parameters);

    public sealed record EventParameter(string Name, string Key, double Min, double Max, double Default);

    public sealed record MarkerEnumeration(string Bank, string Event, IReadOnlyList<Marker> Members);

    public sealed record Marker(string Name, string Raw);
}
