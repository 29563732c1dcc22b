using System;
using System.Collections.Generic;

namespace Recorder.Singing;

/// <summary>Maps the times of a sung clip to those of its speech: vowels start with their notes, and are stretched to their ends.</summary>
internal sealed class SungTimeMap
{
    /// <summary>The silence and the fading sound that are kept after the last note.</summary>
    private const double TailSeconds = 0.15;

    /// <summary>The consonants after a vowel take at most this share of the time until the next vowel.</summary>
    private const double MaxConsonantShare = 0.5;

    private const double LongestAttackSeconds = 0.06;

    /// <summary>Pairs of sung and spoken seconds. Between two pairs, time runs evenly.</summary>
    private readonly List<(double Sung, double Spoken)> _pairs = [];

    private readonly List<HeldVowel> _held = [];

    /// <param name="end">The end of the last note, in seconds of the clip.</param>
    /// <param name="spokenEnd">The second at which the speech ends.</param>
    public SungTimeMap(SungVowel[] vowels, double end, double spokenEnd, SingingTake take)
    {
        _pairs.Add((vowels[0].SungStart - vowels[0].SpokenStart, 0));
        for (var i = 0; i < vowels.Length; i++)
        {
            var isLast = i + 1 == vowels.Length;
            AddVowel(vowels[i], isLast ? end : vowels[i + 1].SungStart, isLast ? spokenEnd : vowels[i + 1].SpokenStart, take);
        }

        var last = Math.Max(vowels[^1].SpokenEnd, spokenEnd);
        _pairs.Add((end, last));
        _pairs.Add((end + TailSeconds, last + TailSeconds));
    }

    /// <summary>The length of the sung clip in seconds.</summary>
    public double Length => _pairs[^1].Sung;

    public IReadOnlyList<HeldVowel> Held => _held;

    public bool IsHeld(double time) => _held.Exists(held => time >= held.Start && time < held.End);

    /// <summary>Returns the time in the speech for a time in the sung clip.</summary>
    public double SpokenAt(double time)
    {
        var next = Math.Clamp(_pairs.FindIndex(pair => pair.Sung > time), 1, _pairs.Count - 1);
        var (from, to) = (_pairs[next - 1], _pairs[next]);
        return double.Lerp(from.Spoken, to.Spoken, (time - from.Sung) / (to.Sung - from.Sung));
    }

    /// <param name="next">The second of the clip at which the next vowel, or silence, starts.</param>
    /// <param name="spokenNext">The same second in the speech.</param>
    private void AddVowel(SungVowel vowel, double next, double spokenNext, SingingTake take)
    {
        // The consonants before the next vowel keep their length, unless the note is too short for them.
        var consonants = Math.Min(Math.Max(0, spokenNext - vowel.SpokenEnd), (next - vowel.SungStart) * MaxConsonantShare);
        var end = next - consonants;
        _pairs.Add((vowel.SungStart, vowel.SpokenStart));
        if (end - vowel.SungStart > vowel.SpokenLength)
        {
            // Only the middle is stretched: the ends tell which consonants are beside the vowel, and a diphthong changes late.
            var attack = Math.Min(vowel.SpokenLength * take.AttackShare, LongestAttackSeconds);
            var release = vowel.SpokenLength * (vowel.IsDiphthong ? take.GlideShare : take.ReleaseShare);
            _held.Add(new HeldVowel(vowel.SungStart + attack, end - release, end));
            _pairs.Add((vowel.SungStart + attack, vowel.SpokenStart + attack));
            _pairs.Add((end - release, vowel.SpokenEnd - release));
        }

        _pairs.Add((end, vowel.SpokenEnd));
    }
}
