namespace Backend;

/// <summary>One request as it was sent, and the status that it got; 0 while it waits or if the line was cut.</summary>
public sealed record RequestRecord(string Method, string Address, string Body)
{
    public int Status { get; set; }

    public override string ToString() => $"{Status} {Method} {Address} {(Body.Length > 200 ? Body[..200] + "..." : Body)}".TrimEnd();
}
