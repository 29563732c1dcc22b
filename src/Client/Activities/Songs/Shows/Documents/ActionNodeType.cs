namespace Client.Activities.Songs.Shows.Documents;

/// <summary>The kinds of action in a song document. Documents store the names; the values define the sort order.</summary>
public enum ActionNodeType
{
    Load = 0,
    Instantiate = 1,
    SetParent = 2,
    SetPosition = 3,
    SetRotation = 4,
    SetScale = 5,
    Destroy = 6,
    PushAnimatorController = 7,
    PopAnimatorController = 8,
    PlayAnimation = 9,
    SetShoot = 10,
    SetBool = 11,
    SetFloat = 12,
    SetSing = 13,
    StopBand = 14,
    CloseCurtains = 15,
}
