namespace Client.TimelineExtensions;

/// <summary>The behaviour of a clip with the weight that it has in its track's mixer. Not used at present.</summary>
public readonly record struct BehaviourInput<tBehaviour>(float Weight, tBehaviour Input);
