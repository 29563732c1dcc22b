namespace WrenfoldTools.Content;

/// <summary>A source file that a job has generated for later stages.</summary>
/// <param name="IsPlaceholder">Whether it gives way to a source of another job, and not only to one that is written by hand.</param>
internal sealed record GeneratedSource(string File, byte[] Bytes, bool IsPlaceholder);
