using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading;
using GameEngine;

namespace WrenfoldTools.Code;

/// <summary>Reads an event table from the built sound banks, to generate code from it or to compare it with the one in content.</summary>
/// <param name="known">The table with the names of all banks.</param>
/// <param name="pack">The content pack with the banks.</param>
public sealed class FMODBanksGenerator(EventTable known, string pack = "build/content/content.pack")
{
    private const string EventPrefix = "event:/";
    private const string Misc = "_Misc_";

    private readonly FMODBankData _root = new("Root", null);
    private readonly Dictionary<FMODBankData, SoundEventInfo> _sounds = [];
    private readonly List<EventTable.ParameterClass> _parameters = [];
    private readonly List<EventTable.MarkerEnumeration> _markers = [];
    private readonly List<(string Bank, string Event)> _classes = [];

    /// <exception cref="InvalidDataException">The content has not been built, or lacks a bank.</exception>
    public EventTable Read()
    {
        if (!File.Exists(pack))
            throw new InvalidDataException("There are no banks yet: run ./tool content first.");
        using (new EngineHost(new EngineOptions { Packs = [pack], BootScene = "" }))
        {
            SoundSystem.Create(out var system);
            system.Initialize(0, default);
            foreach (var bank in known.Banks)
                ReadBank(system, bank);
            system.Release();
        }

        SeparateFolders(_root);
        return MakeTable();
    }

    private void ReadBank(ISoundSystem system, EventTable.Bank bank)
    {
        var file = ContentPack.Load<TextAsset>("FMODBanks/Desktop/" + bank.Key) ?? throw new InvalidDataException($"The content has no bank {bank.Key}.");
        system.LoadBankMemory(file.Bytes, out var loaded);
        var start = Stopwatch.GetTimestamp();
        for (var state = SoundLoadingState.LOADING; state == SoundLoadingState.LOADING; loaded.GetLoadingState(out state))
        {
            if (Stopwatch.GetElapsedTime(start).TotalMinutes > 1)
                throw new InvalidDataException($"The bank {bank.Key} does not load.");
            system.Update();
            Thread.Sleep(1);
        }

        loaded.GetEventList(out var events);
        var node = new FMODBankData(bank.Namespace?.Split('.')[^1] ?? bank.Key, _root);
        var seen = new HashSet<string>();
        foreach (var sound in events)
        {
            var name = AddToTree(node, sound);
            // Sounds with the same name share the class of the first one.
            if (seen.Add(name))
                AddClasses(bank.Key, name.Replace(' ', '_'), sound);
        }
    }

    /// <summary>Adds the folders and the name of a sound below its bank.</summary>
    /// <returns>The last part of the path that was not in the tree yet. The sound's class is named after it.</returns>
    private string AddToTree(FMODBankData node, SoundEventInfo sound)
    {
        var last = "";
        foreach (var name in sound.Path.Replace(EventPrefix, "").Split('/'))
        {
            var child = node.Children.Find(child => child.UnsanitizedName == name);
            if (child == null)
            {
                child = new FMODBankData(name, node);
                last = name;
            }

            node = child;
        }

        _sounds.TryAdd(node, sound);
        return last;
    }

    private void AddClasses(string bank, string name, SoundEventInfo sound)
    {
        _classes.Add((bank, name));
        if (sound.Parameters.Count > 0)
        {
            _parameters.Add(new EventTable.ParameterClass(bank, name, [.. sound.Parameters.Select(static parameter =>
                new EventTable.EventParameter(parameter.Name.Replace(' ', '_'), parameter.Name, parameter.Minimum, parameter.Maximum, parameter.Default))]));
        }

        // A marker with the name of a parameter only tells at which point the song reads the parameter.
        var markers = sound.Markers.Where(marker => sound.Parameters.All(parameter => parameter.Name != marker)).Order(StringComparer.Ordinal).ToArray();
        if (markers.Length > 0)
        {
            _markers.Add(new EventTable.MarkerEnumeration(bank, name, [.. markers.Select(static marker =>
                new EventTable.Marker("Marker_" + marker.Replace(" ", "_").Replace(".", "__"), marker))]));
        }
    }

    /// <summary>Moves sounds that lie beside folders into a folder of their own, because an enumeration cannot contain others.</summary>
    private void SeparateFolders(FMODBankData node)
    {
        var sounds = node.Children.Where(static child => child.Children.Count == 0).ToArray();
        if (node != _root && sounds.Length > 0 && sounds.Length < node.Children.Count)
        {
            var misc = new FMODBankData(Misc, node);
            foreach (var sound in sounds)
            {
                _sounds[new FMODBankData(sound.Name, misc)] = _sounds[sound];
                node.Children.Remove(sound);
            }
        }

        foreach (var child in node.Children.ToArray())
            SeparateFolders(child);
    }

    private EventTable MakeTable()
    {
        var enumerations = new List<EventTable.KeyEnumeration>();
        var sounds = new Dictionary<Guid, (SoundEventInfo Sound, List<string> Keys, List<string> Banks)>();
        foreach (var (bank, node) in known.Banks.Zip(_root.Children))
        {
            foreach (var folder in FoldersOfSounds(node))
            {
                var type = $"{known.KeyNamespace}.{folder.EnumName}";
                enumerations.Add(new EventTable.KeyEnumeration(type, bank.Key, [.. folder.Children.Select(static sound => sound.Name)]));
                foreach (var leaf in folder.Children)
                {
                    var sound = _sounds[leaf];
                    if (!sounds.TryGetValue(sound.Id, out var entry))
                    {
                        entry = (sound, [], []);
                        sounds[sound.Id] = entry;
                    }

                    entry.Keys.Add($"{type}.{leaf.Name}");
                    entry.Banks.Add(bank.Key);
                }
            }
        }

        var named = enumerations.SelectMany(static type => type.Members.Select(member => (type.Bank, member))).ToHashSet();
        return known with
        {
            Enumerations = enumerations,
            Events = [.. sounds.Values.Select(static entry => new EventTable.SoundEvent(entry.Sound.Path, entry.Keys, entry.Banks) { Id = entry.Sound.Id })],
            ExtraEventClasses = [.. _classes.Where(type => !named.Contains(type)).Select(static type => new EventTable.ExtraEventClass(type.Bank, type.Event))],
            ParameterClasses = _parameters,
            MarkerEnumerations = _markers,
        };
    }

    private static IEnumerable<FMODBankData> FoldersOfSounds(FMODBankData node) => node.Children.Exists(static child => child.Children.Count > 0)
        ? node.Children.SelectMany(FoldersOfSounds)
        : node.Children.Count > 0 ? [node] : [];
}
