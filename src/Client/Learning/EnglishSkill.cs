namespace Client.Learning;

/// <summary>What parents are told about, in place of the finer categories of learning.</summary>
public enum EnglishSkill
{
    All = 0,
    Reading = 1,
    Writing = 2,
    Speaking = 3,
    Listening = 4,
}
