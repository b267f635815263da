using Engine;
using vettle;

/// <summary>Holds the tables, from the start of the program to its end.</summary>
public sealed class DataManager : Singleton<DataManager>
{
    const string FileName = "TableData.bin";

    /// <summary>None until they are read, and when they can't be.</summary>
    public TableData? csvData;

    /// <summary>The folder of the table file.</summary>
    public static string DefaultPath => Path.Combine(DeviceInfo.PersistRootPath, "ReadWritePath", "Config");

    /// <summary>
    /// A routine that reads the tables and then calls back. When the file is missing or damaged, it is installed anew and read
    /// once more. If that is in vain, too, <see cref="csvData"/> stays none, and the caller should say so.
    /// </summary>
    public IEnumerator<Wait> GetTableData(Action? done)
    {
        var loading = new TableLoading(Path.Combine(DefaultPath, FileName));
        yield return Wait.For(loading);
        if (loading.Tables == null)
        {
            loading = new(Path.Combine(DefaultPath, FileName), QV.Data.CopyOnInstall.Unpack);
            yield return Wait.For(loading);
        }
        csvData = loading.Tables;
        done?.Invoke();
    }

    /// <summary>Tables on their way, read beside the main thread.</summary>
    sealed class TableLoading(string path, Func<bool>? before = null) : Loading
    {
        readonly Task<TableData?> task = Beside(() =>
        {
            try
            {
                before?.Invoke();
                var tables = TableData.Read(File.ReadAllBytes(path));
                return tables.Level.Count > 0 && GamePredata.IsUsable(tables.GetGameConfigByid(1, new())) ? tables : throw new InvalidDataException("the tables are empty");
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
            {
                Log.Error($"Datamanager GetTableData:{e.Message}");
                return null;
            }
        });

        public override bool IsDone => HasEnded(task);
        public TableData? Tables => task.Result;
    }
}
