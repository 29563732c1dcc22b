namespace WrenfoldTools.Sound;

/// <summary>A line of the tutor, with its place in the sources.</summary>
/// <param name="File">The file of the line's language.</param>
/// <param name="Number">The number of the line in the file, from 1.</param>
/// <param name="Sound">The speaker and the words, as "SPEAKER: TEXT".</param>
public sealed record TutorLine(string File, int Number, string Sound);
