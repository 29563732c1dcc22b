namespace Client.TeacherPlatform.Utility;

/// <summary>The font that replaces another one in a language.</summary>
public sealed record FontMapData(FontType FromFont, Language Language, FontType ToFont);
