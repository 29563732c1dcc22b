namespace WrenfoldTools.Sound;

/// <summary>A note of a sung phrase, with times in seconds. It starts at a time after the phrase's first beat, or after the start of its clip.</summary>
/// <remarks>The text of this record is part of the keys of cached songs, so renaming a member synthesises all singing again.</remarks>
public readonly record struct SungNote(double Start, double Length, double Hertz)
{
    public double End => Start + Length;
}
