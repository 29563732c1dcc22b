namespace Client.Activities;

/// <summary>An empty loader for activities that need no curriculum assets.</summary>
public sealed class DummyAssetLoader<TActivityData> : ActivityAssetLoader<TActivityData>
    where TActivityData : ActivityData;
