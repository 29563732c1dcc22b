namespace WrenfoldTools.Sound;

/// <summary>An utterance with its recording.</summary>
/// <param name="Recording">null if there is none.</param>
/// <param name="IsOutdated">Whether the recording was made from another speaker, pronunciation or loudness than today's.</param>
/// <param name="Fault">What <see cref="RecordingCheck"/> has found; "" if the recording is right, or was not checked.</param>
internal sealed record RecordedLine(Utterance Utterance, Recording? Recording, bool IsOutdated = false, string Fault = "")
{
    /// <summary>Whether the text has to be recorded or imported.</summary>
    public bool IsDue => Recording == null || IsOutdated || Fault.Length > 0;

    public override string ToString() => $"{Utterance.Voice}: {Utterance.Text}";
}
