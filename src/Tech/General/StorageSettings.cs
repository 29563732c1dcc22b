using System;

namespace Tech.General;

/// <summary>A bucket of a cloud storage and the key to it. No record, since the text of one would show the secret.</summary>
public sealed class StorageSettings(Uri endpoint, string bucket, string keyId, string secret)
{
    public Uri Endpoint { get; } = endpoint;

    public string Bucket { get; } = bucket;

    public string KeyId { get; } = keyId;

    public string Secret { get; } = secret;
}
