using System;
using System.Collections.Generic;
using System.Linq;

namespace GameEngine;

/// <summary>An event of a loaded bank, ready to be played: with its sounds at hand and its parts in a row.</summary>
internal sealed class LoadedEvent
{
    /// <summary>Longer events, music with many parts, have only the sounds at hand that come next.</summary>
    private const int HeldWhole = 60 * BankFile.Frequency;

    private readonly SoundSource[] _bankSounds;
    private readonly SoundSource[][] _needed;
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

        var all = SoundsOf(Parts);
        _needed = Length <= HeldWhole
            ? [all]
            : Parts.Select((part, index) => SoundsOf(
                [part, .. part.Jumps.Where(jump => jump.Part < Parts.Length).Select(jump => Parts[jump.Part]), .. Parts.Skip(index + 1).Take(1)])).ToArray();
    }

    public BankEvent Data { get; }

    public BankPart[] Parts { get; }

    /// <summary>Frames of all parts in a row, without repeats.</summary>
    public int Length { get; }

    public SoundSource Sound(int index) => _bankSounds[index];

    public int StartOf(int part) => part < _partStarts.Length ? _partStarts[part] : 0;

    /// <summary>The part that holds a frame of the timeline, and the frame's place in it.</summary>
    public (int Part, int Frame) Find(long frame)
    {
        var part = Parts.Length - 1;
        while (part > 0 && _partStarts[part] > frame)
            part--;
        return (Math.Max(part, 0), part < 0 ? 0 : (int)Math.Clamp(frame - _partStarts[part], 0, Parts[part].Length - 1));
    }

    /// <summary>Where the timeline goes on after a part; the number of parts at its end.</summary>
    public int NextPart(int part, float[] parameters)
    {
        foreach (var jump in Parts[part].Jumps)
        {
            if (AllHold(jump.Conditions, parameters))
                return jump.Part;
        }

        return part + 1;
    }

    /// <summary>Whether it comes to its end from there if nobody touches its parameters any more.</summary>
    public bool EndsByItself(int part, float[] parameters)
    {
        for (var steps = 0; steps <= Parts.Length; steps++)
        {
            if (part >= Parts.Length)
                return true;
            part = NextPart(part, parameters);
        }

        return false;
    }

    /// <summary>The sounds that are needed around a frame of the timeline, as a number for <see cref="AcquireSounds"/>.</summary>
    public int SoundsAround(long frame) => _needed.Length > 1 ? Find(frame).Part : 0;

    public void AcquireSounds(int around, bool now)
    {
        foreach (var sound in _needed[around])
            sound.Acquire(now);
    }

    public void ReleaseSounds(int around)
    {
        foreach (var sound in _needed[around])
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

    private SoundSource[] SoundsOf(IEnumerable<BankPart> parts) => parts.SelectMany(static part => part.Cues).SelectMany(static cue => cue.Choices)
        .Where(static choice => choice.Sound >= 0).Select(static choice => choice.Sound).Distinct()
        .Select(index => _bankSounds[index]).ToArray();

    private static bool AllHold(BankCondition[] conditions, float[] parameters)
    {
        foreach (var condition in conditions)
        {
            if (!condition.Holds(parameters))
                return false;
        }

        return true;
    }
}
