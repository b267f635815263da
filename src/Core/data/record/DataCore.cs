namespace QV.Data;

/// <summary>Where screens find what they show.</summary>
public sealed class DataCore : Singleton<DataCore>
{
    readonly PlayerProxy player = new();

    /// <summary>The tables are read, and the menu may open.</summary>
    public bool DataReady { get; set; }

    /// <summary>The model of a type; <see cref="PlayerProxy"/> is the only one.</summary>
    public T? getNetworkProxy<T>() where T : class => player as T;
}
