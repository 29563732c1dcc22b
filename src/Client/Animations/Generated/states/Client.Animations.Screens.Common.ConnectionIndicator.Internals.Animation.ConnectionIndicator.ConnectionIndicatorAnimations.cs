///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Screens.Common.ConnectionIndicator.Internals.Animation.ConnectionIndicator.ConnectionIndicatorAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Screens.Common.ConnectionIndicator.Internals.Animation.ConnectionIndicator;

/// <summary>
/// Lists the four conditions of a connection indicator twice: as shared Client.Animation objects
/// and, in Parameters, as string constants.
/// </summary>
public class ConnectionIndicatorAnimations
{
	/// <summary>
	/// The animation names carry a "ConnectionIndicator_" prefix that the parameter names lack:
	/// "ConnectionIndicator_Failed" here goes with plain "Failed" below, so the two strings are not
	/// interchangeable.
	/// </summary>
	public static readonly global::Client.Animation ConnectionIndicatorStandby = new("ConnectionIndicator_Standby");
	public static readonly global::Client.Animation ConnectionIndicatorConnecting = new("ConnectionIndicator_Connecting");
	public static readonly global::Client.Animation ConnectionIndicatorConnected = new("ConnectionIndicator_Connected");
	public static readonly global::Client.Animation ConnectionIndicatorFailed = new("ConnectionIndicator_Failed");
	
	public class Parameters : global::ActorAnimations.Parameters
	{
		/// <summary>
		/// Constants are copied into calling assemblies at compile time, so dependents must be
		/// rebuilt after a change.
		/// </summary>
		public const string Connected = "Connected";
		public const string Connecting = "Connecting";
		public const string Failed = "Failed";
		public const string Standby = "Standby";
	}
}
