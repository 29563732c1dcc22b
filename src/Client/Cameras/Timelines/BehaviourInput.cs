namespace Client.TimelineExtensions;

/// <summary>A clip as its mixer sees it.</summary>
public readonly record struct BehaviourInput<tBehaviour>(float Weight, tBehaviour Input);
