namespace Client.Learning;

/// <summary>The broad skills that are reported to parents instead of the finer learning categories.</summary>
public enum EnglishSkill
{
    All = 0,
    Reading = 1,
    Writing = 2,
    Speaking = 3,
    Listening = 4,
}
