namespace Client.Activities.Fishing;

/// <summary>How a word is put before the child.</summary>
public enum ContentKind
{
    Reading = 0,
    Image = 2,
    Speech = 4,
}
