namespace WrenfoldTools.Sound;

/// <summary>An utterance with its recording.</summary>
/// <param name="Recording">null if there is none.</param>
/// <param name="IsOutdated">Whether the recording was made from another speaker, pronunciation or loudness than today's.</param>
internal sealed record RecordedLine(Utterance Utterance, Recording? Recording, bool IsOutdated)
{
    /// <summary>Whether the text has to be recorded or imported.</summary>
    public bool IsDue => Recording == null || IsOutdated;

    public override string ToString() => $"{Utterance.Voice}: {Utterance.Text}";
}
