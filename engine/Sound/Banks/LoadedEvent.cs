using System;
using System.Collections.Generic;
using System.Linq;

namespace GameEngine;

/// <summary>An event of a loaded bank, with access to its sounds.</summary>
internal sealed class LoadedEvent
{
    /// <summary>The maximum length at which all sounds of an event are loaded together.</summary>
    /// <remarks>A longer event, which is music, loads the sounds of the current part and of those that can follow it.</remarks>
    private const int MaxFramesLoadedAtOnce = 60 * BankFile.Frequency;

    private readonly SoundSource[] _bankSounds;
    private readonly SoundSource[][] _soundsBySection;
    private readonly int[] _partStarts;

    public LoadedEvent(BankEvent data, SoundSource[] bankSounds)
    {
        Data = data;
        _bankSounds = bankSounds;
        Parts = data.Parts.ToArray();
        _partStarts = new int[Parts.Length];
        for (var i = 0; i < Parts.Length; i++)
        {
            _partStarts[i] = Length;
            Length += Parts[i].Length;
        }

        _soundsBySection = Length <= MaxFramesLoadedAtOnce
            ? [SoundsOf(Parts)]
            : Parts.Select((_, index) => SoundsOf(PartAndSuccessors(index))).ToArray();
    }

    public BankEvent Data { get; }

    public BankPart[] Parts { get; }

    /// <summary>The total length of all parts in frames, without repeats.</summary>
    public int Length { get; }

    public SoundSource Sound(int index) => _bankSounds[index];

    /// <summary>Returns the frame of the timeline at which a part starts; 0 if the event has no parts.</summary>
    public int StartOf(int part) => part < _partStarts.Length ? _partStarts[part] : 0;

    /// <summary>Returns the part at a frame of the timeline, and the frame within this part.</summary>
    public (int Part, int Frame) PartAt(long frame)
    {
        if (Parts.Length == 0)
            return (0, 0);
        var part = Parts.Length - 1;
        while (part > 0 && _partStarts[part] > frame)
            part--;
        return (part, (int)Math.Clamp(frame - _partStarts[part], 0, Parts[part].Length - 1));
    }

    /// <summary>Returns the index of the part that follows a part. At the end of the timeline, it is the number of parts.</summary>
    public int NextPart(int part, float[] parameters)
    {
        foreach (var jump in Parts[part].Jumps)
        {
            if (AreMet(jump.Conditions, parameters))
                return jump.Part;
        }

        return part + 1;
    }

    /// <summary>Whether the timeline ends if it continues from a part with unchanged parameters.</summary>
    public bool EndsByItself(int part, float[] parameters)
    {
        for (var visitedParts = 0; visitedParts <= Parts.Length; visitedParts++)
        {
            if (part >= Parts.Length)
                return true;
            part = NextPart(part, parameters);
        }

        return false;
    }

    /// <summary>Returns the section at a frame of the timeline, for <see cref="AcquireSounds"/>. Only long events have more than one.</summary>
    public int SectionAt(long frame) => _soundsBySection.Length > 1 ? PartAt(frame).Part : 0;

    /// <summary>Loads the sounds of a section. Each call must be followed by one of <see cref="ReleaseSounds"/>.</summary>
    /// <param name="complete">Whether the sounds must be complete on return.</param>
    public void AcquireSounds(int section, bool complete)
    {
        foreach (var sound in _soundsBySection[section])
            sound.Acquire(complete);
    }

    public void ReleaseSounds(int section)
    {
        foreach (var sound in _soundsBySection[section])
            sound.Release();
    }

    public int FindParameter(string name)
    {
        var parameters = Data.Parameters;
        for (var i = 0; i < parameters.Count; i++)
        {
            if (parameters[i].Name == name)
                return i;
        }

        return -1;
    }

    /// <summary>Returns a part and all parts that can follow it.</summary>
    private IEnumerable<BankPart> PartAndSuccessors(int index)
    {
        yield return Parts[index];
        foreach (var jump in Parts[index].Jumps)
            yield return Parts[jump.Part];
        if (index + 1 < Parts.Length)
            yield return Parts[index + 1];
    }

    private SoundSource[] SoundsOf(IEnumerable<BankPart> parts) => parts
        .SelectMany(static part => part.Cues)
        .SelectMany(static cue => cue.Choices)
        .Where(static choice => choice.Sound >= 0)
        .Select(static choice => choice.Sound)
        .Distinct()
        .Select(index => _bankSounds[index])
        .ToArray();

    private static bool AreMet(BankCondition[] conditions, float[] parameters)
    {
        foreach (var condition in conditions)
        {
            if (!condition.IsMet(parameters))
                return false;
        }

        return true;
    }
}
