namespace WrenfoldTools.Sound;

/// <summary>A note that somebody sings: seconds from the start of the phrase, and hertz.</summary>
public readonly record struct SungNote(double Start, double Length, double Hertz)
{
    public double End => Start + Length;
}
