namespace Tests.Content;

/// <summary>An enumeration whose values are written by name in templates.</summary>
public enum TemplateTestMood
{
    Calm,
    Happy,
}
