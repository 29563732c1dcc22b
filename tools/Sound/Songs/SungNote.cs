namespace WrenfoldTools.Sound;

/// <summary>A note of a sung phrase: its start and length in seconds, counted from the phrase's first beat or its clip's start, and its pitch.</summary>
/// <remarks>The text of this record is part of the keys of cached songs, so renaming a member synthesises all singing again.</remarks>
public readonly record struct SungNote(double Start, double Length, double Hertz)
{
    public double End => Start + Length;
}
