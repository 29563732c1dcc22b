namespace Backend;

/// <summary>A received request and the status of its answer.</summary>
public sealed record RequestRecord(string Method, string Address, string Body)
{
    private const int PrintedBodyLength = 200;

    /// <summary>The HTTP status of the answer; 0 before it is sent, or if the connection was dropped.</summary>
    public int Status { get; set; }

    public override string ToString()
    {
        var body = Body.Length > PrintedBodyLength ? Body[..PrintedBodyLength] + "..." : Body;
        return $"{Status} {Method} {Address} {body}".TrimEnd();
    }
}
